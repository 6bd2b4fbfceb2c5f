#include "store/db/IRepository.h"

#include <atomic>
#include <map>

#include "store/PlayerPrefRepository.h"
#include "store/TableFile.h"

using namespace Velko::DB;

namespace {
constexpr const char* kFolder = "/__DB__";
}

// Outlives the repositories that write it: after the cache was cleared, the next one has the same file.
struct IRepository::File {
    std::mutex saving;
    std::atomic<const IRepository*> owner = nullptr;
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

void IRepository::SaveSync(bool isEncrypt) { SaveWork(isEncrypt)(); }

void IRepository::LoadSync(bool isEncrypt) { AppendStored(TableFile(kFolder, _rowClass).Read(isEncrypt)); }

Stream<Unit> IRepository::SAVE(bool isEncrypt)
{
    return Stream<Unit>([self = shared_from_this(), isEncrypt](const std::shared_ptr<Receiver<Unit>>& to) {
        const auto work = self->SaveWork(isEncrypt);
        OnWorker([work] {
            work();
            return Unit();
        })
            .Finally([work] {})  // a repository that was replaced meanwhile ends here, not on the worker
            .Connect(to);
    });
}

Stream<Unit> IRepository::LOAD(bool isEncrypt)
{
    return OnWorker([file = TableFile(kFolder, _rowClass), isEncrypt] { return file.Read(isEncrypt); })
        .Select([self = shared_from_this()](const ValueList& rows) {
            self->AppendStored(rows);
            return Unit();
        });
}

// Made on the main thread, which alone may ask for the preference table; run on any.
std::function<void()> IRepository::SaveWork(bool isEncrypt)
{
    return [self = shared_from_this(), preferences = PlayerPrefRepository::Get(), isEncrypt,
            file = TableFile(kFolder, _rowClass)] {
        {
            const std::lock_guard oneAtATime(self->_file.saving);
            // The player's data were forgotten meanwhile; what the next repository has saved must stay.
            if (self->_file.owner != self.get()) return;
            file.Write(self->StoredRows(), isEncrypt);
        }
        preferences->Set(file.Name(), 1, "");
    };
}
