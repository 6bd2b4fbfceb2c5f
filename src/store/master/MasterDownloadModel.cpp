/*
 * Decides which asset files must be downloaded, stores them and loads pictures from them. The
 * version of each stored file is kept in the player preferences, and a file counts as new when the
 * master data lists a higher one. A download should pass IsWhole before WriteAssetBundle, which
 * does not check the bytes itself. LoadSprite prefers a downloaded bundle and falls back to the
 * pictures shipped with the game.
 */
#include "store/master/MasterDownloadModel.h"

#include "engine/Files.h"
#include "framework/AppDefine.h"
#include "framework/text/StringUtil.h"
#include "store/ExIO.h"
#include "store/PlayerPrefRepository.h"
#include "store/cipher/Encrypt.h"

std::string MasterDownloadEntity::Category() const { return NameOf(category); }
std::string MasterDownloadEntity::Folder() const { return Files::PersistentDataPath() + "/contents/" + Category(); }
// The category is part of the key, so files of the same name in two categories keep separate
// versions.
std::string MasterDownloadEntity::VersionKey() const { return Category() + "_" + fileName; }

std::string MasterDownloadEntity::DownloadURL() const
{
    return AppDefine::DOWNLOAD_REQUEST() + "AssetBundles/" + Category() + "/Android/" + fileName + ".bundle?" +
           StringUtil::GetRandomString(8);
}

bool MasterDownloadEntity::IsNewVersion() const
{
    const auto downloaded = PlayerPrefRepository::GetInt(VersionKey());
    // With version 3 stored, a listed 3 is not new but a listed 4 is. A lower listed version does
    // not cause a download either.
    return !downloaded || *downloaded < version;
}

bool MasterDownloadEntity::IsWhole(const std::string& bytes) const
{
    return hash.empty() || hash == Encrypt::SHA1Key(bytes);
}

void MasterDownloadEntity::WriteAssetBundle(const std::string& bytes) const
{
    // The name comes from the server and must not lead out of the folder.
    if (fileName.starts_with('.') || fileName.find('/') != fileName.npos)
        throw std::invalid_argument("no name for a bundle: " + fileName);
    // The bytes are written before the version is recorded. If the game stops in between, the old
    // version remains and the file is offered for download again; the other way round it would be
    // taken as up to date.
    ExIO::WriteAllBytes(Folder(), fileName, bytes);
    PlayerPrefRepository::SetValue(VersionKey(), version, "");
    PlayerPrefRepository::Get()->SaveSync();
}

std::shared_ptr<AssetBundle> MasterDownloadEntity::ReadAssetBundle() const
{
    const std::string path = Folder() + "/" + fileName;
    // Null can mean a missing file or a damaged one. AssetBundle::open must have been set before,
    // as calling an empty std::function throws.
    return Files::Exists(path) ? AssetBundle::open(path) : nullptr;
}

Row<MasterDownloadEntity> MasterDownloadModel::FindByFileName(const std::string& fileName) const
{
    return FindWhere([&](const auto& file) { return file.FileName() == fileName; });
}

std::vector<Row<MasterDownloadEntity>> MasterDownloadModel::FindAllByCategory(const std::string& category) const
{
    return FindAllWhere([&](const auto& file) { return file.Category() == category; });
}

std::vector<Row<MasterDownloadEntity>> MasterDownloadModel::FindAllNewVersion() const
{
    return FindAllWhere([](const auto& file) { return file.IsNewVersion(); });
}

std::vector<Row<MasterDownloadEntity>> MasterDownloadModel::FindTutorialFiles() const
{
    const auto isForTutorial = [](const std::string& name) {
        // The enumerators of TutorialAssetBundleFilesEnum are spelled like the files, so adding
        // one there is enough to include its file.
        return std::ranges::any_of(MembersOf<TutorialAssetBundleFilesEnum>(),
                                   [&](const auto file) { return NameOf(file) == name; });
    };
    // The name is tested first, which saves reading the preferences for files outside the
    // tutorial.
    return FindAllWhere([&](const auto& file) { return isForTutorial(file.FileName()) && file.IsNewVersion(); });
}

Sprite MasterDownloadModel::LoadSprite(const std::string& fileName, const std::string& spriteName) const
{
    const auto file = FindByFileName(fileName);
    const auto bundle = file ? file->ReadAssetBundle() : nullptr;
    // An unknown file, a missing or damaged bundle and an unknown picture name all give an empty
    // sprite here and lead on to the shipped picture.
    if (const Sprite downloaded = bundle ? bundle->LoadSprite(spriteName) : Sprite()) return downloaded;
    const std::string shipped = fileName + "/" + spriteName;
    // The check needs the full path with its extension, while Sprite takes the short name.
    return Files::Exists(Files::AssetsPath() + "/Pictures/" + shipped + ".svg") ? Sprite(shipped) : Sprite();
}
