#pragma once

#include <string>
#include <unordered_map>

#include "framework/MessageDataReading.h"
#include "framework/Singleton.h"

// What screens of any world may want to share: objects, under keys of their choice, and the spoken lines by their ids.
class DataManager : public Singleton<DataManager> {
public:
    // ---- Objects. Placed below this service, or below `parent`, they keep their place there. The first one under a key
    // has it as long as it lives, or until the key is given up, which does the object no harm.
    void SetResourceGameObject(const std::string& key, Handle<Object> object, Handle<Object> parent = nullptr);
    Handle<Object> GetResourceGameObject(const std::string& key) const;  // may be none
    template <class T>
    Handle<T> GetResourceComponent(const std::string& key) const { return GetResourceGameObject(key)->Get<T>(); }
    void DeleteResource(const std::string& key) { _resourceList.erase(key); }
    void DeleteAllResource() { _resourceList.clear(); }

    // ---- Lines. One that is missing says so.
    void ReadCommentaryMessage() { _commentaryMessageData = MessageDataReading::ReadCommentaryMessageData(); }
    CommentaryMessageElement GetCommentaryMessage(const std::string& id) const;

    void OnCreate() override;

private:
    Handle<Object> _resourceObject;
    std::unordered_map<std::string, Handle<Object>> _resourceList;
    std::unordered_map<std::string, CommentaryMessageElement> _commentaryMessageData;
};
