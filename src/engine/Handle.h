#pragma once

#include <cstdint>
#include <memory>
#include <stdexcept>
#include <string>
#include <type_traits>
#include <vector>

#include "engine/ClassName.h"

// Thrown by the use of a handle that points to nothing, or to something that is gone.
struct EmptyHandle : std::logic_error {
    explicit EmptyHandle(std::string_view target)
        : std::logic_error("a Handle<" + std::string(target) + "> was used that points to nothing")
    {
    }
};

// The mark by which handles see whether their target still lives.
struct LifeMark {
    std::uint32_t index = 0, generation = 0;

    bool IsAlive() const { return index < generations.size() && generations[index] == generation; }
    friend bool operator==(LifeMark, LifeMark) = default;

    static std::vector<std::uint32_t> generations;  // of each place; place 0 is nobody's
};

// What ends with its owner: a subscription, a routine.
class Tied {
public:
    virtual ~Tied() = default;
    virtual bool IsOpen() const = 0;
    virtual void Close() = 0;
};

// What handles can point to: scene objects and their components. Lives on the main thread only.
class Living {
public:
    Living();
    virtual ~Living();
    Living(const Living&) = delete;
    Living& operator=(const Living&) = delete;

    LifeMark life() const { return _life; }
    virtual bool IsMarked() const { return false; }  // still there, but to be destroyed at the end of the frame
    void Tie(std::shared_ptr<Tied> tied);  // closed when this expires; at once when it has

protected:
    void Expire();  // all handles read as none from now on; the memory may stay until running code has left it

private:
    LifeMark _life;
    std::vector<std::shared_ptr<Tied>> _tied;
    std::size_t _fewestToSweep = 16;
};

// Points to an object of a scene or to one of its components, and owns neither: the scene does. `if (x)` asks whether
// it is there; `x->` uses it, and throws EmptyHandle when it is not. It reads as none once its target is gone, wherever
// it is kept: at once after `DestroyNow()`, from the frame's end on after `Destroy()`. The memory stays to the frame's
// end in any case, so code may destroy the screen that it runs in, and go on.
template <class T>
class Handle {
public:
    Handle() = default;
    Handle(std::nullptr_t) {}
    Handle(T* target)
    {
        if (!target) return;
        _target = target;
        _life = target->life();
    }
    template <class Derived>
        requires(!std::is_same_v<Derived, T> && std::is_convertible_v<Derived*, T*>)
    Handle(const Handle<Derived>& other) : Handle(static_cast<T*>(other.get()))
    {
    }

    explicit operator bool() const { return _life.IsAlive(); }
    T* get() const { return _life.IsAlive() ? _target : nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const
    {
        if (!_life.IsAlive()) throw EmptyHandle(ClassName<T>());
        return *_target;
    }

    // Two that point to nothing are equal, whatever they once pointed to.
    friend bool operator==(const Handle& a, const Handle& b) { return a.get() == b.get(); }
    friend bool operator==(const Handle& a, std::nullptr_t) { return !a; }

private:
    T* _target = nullptr;
    LifeMark _life;
};
