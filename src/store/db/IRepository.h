#pragma once

#include <memory>
#include <mutex>
#include <string_view>

#include "engine/Stream.h"
#include "engine/Value.h"

namespace Velko::DB {

// The part of a repository that does not depend on its row type. Files are written on worker threads, so every access
// to the rows holds _rowLock. The lock is recursive: subscribers to a change may use the repository again.
class IRepository : public std::enable_shared_from_this<IRepository> {
public:
    virtual ~IRepository() = default;
    IRepository(const IRepository&) = delete;
    IRepository& operator=(const IRepository&) = delete;

    std::string_view RowClass() const { return _rowClass; }

    static void DeleteAllFiles();

    // Throws std::system_error when the file cannot be written; the old one stays then.
    void SaveSync();
    // Appends the rows of the file to those that are there. Throws std::runtime_error when it is damaged.
    void LoadSync();
    bool HasFile() const;

    // Like SaveSync and LoadSync, but the file is written or read on a worker thread, once for each subscription.
    Stream<Unit> SAVE();
    Stream<Unit> LOAD();

protected:
    explicit IRepository(std::string_view rowClass);

    using Lock = std::lock_guard<std::recursive_mutex>;
    mutable std::recursive_mutex _rowLock;

private:
    struct File;
    static File& FileOf(std::string_view rowClass);

    virtual ValueList StoredRows() const = 0;
    virtual void AppendStored(const ValueList& rows) = 0;
    std::function<void()> SaveWork();

    std::string_view _rowClass;
    File& _file;
};

}
