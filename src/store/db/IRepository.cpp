#include "store/db/IRepository.h"

#include <atomic>
#include <map>

#include "engine/Files.h"
#include "store/PlayerPrefRepository.h"
#include "store/TableFile.h"

using namespace Velko::DB;

namespace {
constexpr const char* kFolder = "/__DB__";
}

// Outlives the repositories that write it: after the cache was cleared, the next one has the same file.
struct IRepository::File {
    std::atomic<const IRepository*> owner = nullptr;
    std::atomic<int> states = 0;  // of the rows, as they were taken to be saved

    std::mutex saving;  // never waits for a repository's rows
    int saved = 0;
};

IRepository::File& IRepository::FileOf(std::string_view rowClass)
{
    static std::mutex mutex;
    static std::map<std::string_view, File> files;
    const std::lock_guard lock(mutex);
    return files[rowClass];
}

IRepository::IRepository(std::string_view rowClass) : _rowClass(rowClass), _file(FileOf(rowClass))
{
    _file.owner = this;
}

void IRepository::DeleteAllFiles() { Files::DeleteFolder(Files::PersistentDataPath() + kFolder); }

void IRepository::SaveSync() { SaveWork()(); }

bool IRepository::HasFile() const { return TableFile(kFolder, _rowClass).Exists(); }

void IRepository::LoadSync() { AppendStored(TableFile(kFolder, _rowClass).Read()); }

Stream<Unit> IRepository::SAVE()
{
    return Stream<Unit>([self = shared_from_this()](const std::shared_ptr<Receiver<Unit>>& to) {
        const auto work = self->SaveWork();
        OnWorker([work] {
            work();
            return Unit();
        })
            .Finally([work] {})  // a repository that was replaced meanwhile ends here, not on the worker
            .Connect(to);
    });
}

Stream<Unit> IRepository::LOAD()
{
    return OnWorker([file = TableFile(kFolder, _rowClass)] { return file.Read(); })
        .Select([self = shared_from_this()](const ValueList& rows) {
            self->AppendStored(rows);
            return Unit();
        });
}

// Made on the main thread, which alone may ask for the preference table; run on any.
std::function<void()> IRepository::SaveWork()
{
    return [self = shared_from_this(), preferences = PlayerPrefRepository::Get(), file = TableFile(kFolder, _rowClass)] {
        File& shared = self->_file;
        ValueList rows;
        int state;
        {
            const Lock lock(self->_rowLock);
            rows = self->StoredRows();
            state = ++shared.states;
        }
        {
            const std::lock_guard oneAtATime(shared.saving);
            // The file may hold a newer state by now, or that of the next repository: the player was forgotten.
            if (state < shared.saved || self.get() != shared.owner) return;
            file.Write(std::move(rows));
            shared.saved = state;
        }
        preferences->Set(file.Name(), 1, "");
        if (self != preferences) preferences->Set(std::string(self->_rowClass), 1, "");  // no longer in progress
    };
}
