#pragma once

#include "framework/enums/AssetEnums.h"
#include "store/master/AssetBundle.h"
#include "store/master/MasterModel.h"

// A file on the asset server, and the version that the game should have of it.
class MasterDownloadEntity : public BaseEntity {
public:
    std::string Category() const;  // the name of its folder, there and here
    const std::string& FileName() const { return fileName; }
    int AssetVersion() const { return version; }

    std::string DownloadURL() const;  // ends in random letters, so that no cache returns an old copy
    bool IsNewVersion() const;        // newer than what was downloaded, or never downloaded
    bool IsWhole(const std::string& bytes) const;
    void WriteAssetBundle(const std::string& bytes) const;
    std::shared_ptr<AssetBundle> ReadAssetBundle() const;  // null when it was never downloaded

private:
    std::string Folder() const;
    std::string VersionKey() const;

    FIELD(AssetVersionCategoryType, category);
    FIELD(std::string, fileName, clientVersion);
    FIELD(int, version);
    FIELD(std::string, hash);  // SHA-1 of the whole file; empty if unknown: then IsWhole accepts any bytes
};

class MasterDownloadModel : public MasterModel<MasterDownloadEntity, MasterDownloadModel> {
public:
    Row<MasterDownloadEntity> FindByFileName(const std::string& fileName) const;
    std::vector<Row<MasterDownloadEntity>> FindAllByCategory(const std::string& category) const;
    std::vector<Row<MasterDownloadEntity>> FindAllNewVersion() const;
    std::vector<Row<MasterDownloadEntity>> FindTutorialFiles() const;  // new versions of files that the tutorial needs

    // The downloaded picture, or else the one that ships with the game in Pictures/FILENAME. Empty if neither exists.
    Sprite LoadSprite(const std::string& fileName, const std::string& spriteName) const;
};
