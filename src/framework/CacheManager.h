#pragma once

#include <memory>

// Keeps one instance of each class that is asked for: tables and views. Clearing it makes the game forget the player's
// data. For the main thread only.
class CacheManager {
public:
    template <class T>
    static std::shared_ptr<T> GetClass();

    // Instances that are still held stay valid; the next GetClass makes a new one.
    static void ClearAllCacheClass();

private:
    template <class T>
    inline static std::shared_ptr<T> kept;
    static void Remember(void (*forget)());
};

// Not inline: tables that many files use are compiled once, with `extern template` in their headers.
template <class T>
std::shared_ptr<T> CacheManager::GetClass()
{
    if (!kept<T>) {
        kept<T> = std::make_shared<T>();
        Remember([] { kept<T> = nullptr; });
    }
    return kept<T>;
}
