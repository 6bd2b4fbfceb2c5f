#pragma once

#include "framework/AssetEnums.h"
#include "store/master/AssetBundle.h"
#include "store/master/MasterModel.h"

// A file on the asset server, and the version that the game should have of it.
class MasterDownloadEntity : public BaseEntity {
public:
    std::string Category() const;  // the name of its folder, there and here
    const std::string& FileName() const { return fileName; }
    int AssetVersion() const { return version; }

    std::string DownloadURL() const;  // another one each time, so that no old copy on the way is taken
    bool IsNewVersion() const;        // newer than what was downloaded, or never downloaded
    bool IsWhole(const std::string& bytes) const;
    void WriteAssetBundle(const std::string& bytes) const;
    std::shared_ptr<AssetBundle> ReadAssetBundle() const;  // none when it was never downloaded

private:
    std::string Folder() const;
    std::string VersionKey() const;

    FIELD(AssetVersionCategoryType, category);
    FIELD(std::string, fileName, clientVersion);
    FIELD(int, version);
    FIELD(std::string, hash);  // SHA-1 of the whole file; empty when nobody has worked it out
};

class MasterDownloadModel : public MasterModel<MasterDownloadEntity, MasterDownloadModel> {
public:
    Row<MasterDownloadEntity> FindByFileName(const std::string& fileName) const;
    std::vector<Row<MasterDownloadEntity>> FindAllByCategory(const std::string& category) const;
    std::vector<Row<MasterDownloadEntity>> FindAllNewVersion() const;
    std::vector<Row<MasterDownloadEntity>> FindTutorialFiles() const;  // those of them that the tutorial shows

    // Some ship with the game, in a folder of the file's name. Empty when there is no such picture.
    Sprite LoadSprite(const std::string& fileName, const std::string& spriteName) const;
};
