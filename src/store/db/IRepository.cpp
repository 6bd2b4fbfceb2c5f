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

// What all repositories of one row class share: after the cache is cleared, a new repository writes the same file.
struct IRepository::File {
    std::atomic<const IRepository*> owner = nullptr;
    std::atomic<int> states = 0;  // how often rows were copied in order to save them

    std::mutex saving;  // held while the file is written; never lock _rowLock while holding it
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
            .Finally([work] {})  // keeps the repository until here, so that it is not destroyed on the worker thread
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

// Must be called on the main thread, because it gets the preference table. The result may run on any thread.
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
            // Skips the write if a newer state is already saved, or if a new repository has replaced this one.
            if (state < shared.saved || self.get() != shared.owner) return;
            file.Write(std::move(rows));
            shared.saved = state;
        }
        preferences->Set(file.Name(), 1, "");
        if (self != preferences) preferences->Set(std::string(self->_rowClass), 1, "");  // no longer in progress
    };
}
