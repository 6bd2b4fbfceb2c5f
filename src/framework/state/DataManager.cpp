/*
 * Keeps shared objects by key and messages by id. Objects stored without a parent go below one
 * common object, which OnCreate must have made first. A failed lookup gives null or a placeholder
 * message.
 */
#include "framework/state/DataManager.h"

void DataManager::OnCreate()
{
    if (RemoveSecond()) return;
    _resourceObject = Object::Make("ResourceObject", Host());
    ReadCommentaryMessage();
}

void DataManager::SetResourceGameObject(const std::string& key, Handle<Object> object, Handle<Object> parent)
{
    // A new key gets a null handle here, to be filled below. If the handle is already set, the new
    // object is not moved either.
    auto& place = _resourceList[key];
    if (place) return;
    place = object;
    object->SetParent(parent ? parent : _resourceObject, false);
}

Handle<Object> DataManager::GetResourceGameObject(const std::string& key) const
{
    const auto found = _resourceList.find(key);
    return found == _resourceList.end() ? nullptr : found->second;
}

CommentaryMessageElement DataManager::GetCommentaryMessage(const std::string& id) const
{
    const auto found = _commentaryMessageData.find(id);
    if (found != _commentaryMessageData.end()) return found->second;
    return {0, 0, 0, MessageDataReading::kMissing, ""};
}
