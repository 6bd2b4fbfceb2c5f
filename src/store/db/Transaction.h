#pragma once

#include <memory>
#include <vector>

#include "engine/ClassName.h"
#include "store/db/IRepository.h"

namespace Velko::DB {

// A request that changes repositories, with the saves around it. Nothing is undone when a step fails.
namespace Transaction {
using Repositories = std::vector<std::shared_ptr<IRepository>>;

// Marks the repositories at once. The rest runs once, at the first subscription, for all subscribers: it saves the
// preference table, runs `beforeTransaction` (the request), saves all repositories in parallel, and saves the
// preference table again. The first failure ends it.
Stream<Unit> Execute(const Repositories& repositories, const Stream<Unit>& beforeTransaction);

void ToInProgress(std::string_view rowClass);
template <class T>
void ToInProgress() { ToInProgress(ClassName<T>()); }
bool IsInProgress(std::string_view rowClass);  // also one that has failed, until the repository is saved
template <class T>
bool IsInProgress() { return IsInProgress(ClassName<T>()); }
}

}
