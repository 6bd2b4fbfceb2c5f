#pragma once

#include <memory>

// One object of each type that is asked for: the tables and the makers of views. Emptying it is how the game forgets
// the player. Only the main thread may ask.
class CacheManager {
public:
    template <class T>
    static std::shared_ptr<T> GetClass();

    // Whoever still holds an object may go on using it; the next one to ask gets a new one.
    static void ClearAllCacheClass();

private:
    template <class T>
    inline static std::shared_ptr<T> kept;
    static void Remember(void (*forget)());
};

// Not inline: a table that many files ask for is compiled once, with `extern template` in its header.
template <class T>
std::shared_ptr<T> CacheManager::GetClass()
{
    if (!kept<T>) {
        kept<T> = std::make_shared<T>();
        Remember([] { kept<T> = nullptr; });
    }
    return kept<T>;
}
