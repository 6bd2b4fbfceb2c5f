#pragma once

#include <string>
#include <unordered_map>

#include "framework/Singleton.h"
#include "framework/text/MessageDataReading.h"

// Shares objects between screens, by key, and has the advisor's messages, by id.
class DataManager : public Singleton<DataManager> {
public:
    // ---- Objects
    // SetResourceGameObject moves the object below this service or `parent`. It does nothing while another object has
    // the key. Deleting a key does not destroy its object.
    void SetResourceGameObject(const std::string& key, Handle<Object> object, Handle<Object> parent = nullptr);
    Handle<Object> GetResourceGameObject(const std::string& key) const;  // or null
    template <class T>
    Handle<T> GetResourceComponent(const std::string& key) const { return GetResourceGameObject(key)->Get<T>(); }
    void DeleteResource(const std::string& key) { _resourceList.erase(key); }
    void DeleteAllResource() { _resourceList.clear(); }

    // ---- Messages. A missing one has the text MessageDataReading::kMissing
    void ReadCommentaryMessage() { _commentaryMessageData = MessageDataReading::ReadCommentaryMessageData(); }
    CommentaryMessageElement GetCommentaryMessage(const std::string& id) const;

    void OnCreate() override;

private:
    Handle<Object> _resourceObject;
    std::unordered_map<std::string, Handle<Object>> _resourceList;
    std::unordered_map<std::string, CommentaryMessageElement> _commentaryMessageData;
};
