# Older versions of clang free the temporaries of a coroutine twice or lose them: the game would crash at random. GCC
# spells the names of enumeration members in a way that engine/NameOf.h does not read.
if(CMAKE_CXX_COMPILER_ID STREQUAL "GNU"
        OR (CMAKE_CXX_COMPILER_ID STREQUAL "Clang" AND CMAKE_CXX_COMPILER_VERSION VERSION_LESS 19))
    message(FATAL_ERROR "${CMAKE_CXX_COMPILER_ID} ${CMAKE_CXX_COMPILER_VERSION} cannot compile the game. "
        "Use clang 19, as the presets do (cmake --preset test).")
endif()

set(CMAKE_CXX_STANDARD 20)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS OFF)

find_program(CCACHE ccache)
if(CCACHE)
    set(CMAKE_CXX_COMPILER_LAUNCHER ${CMAKE_SOURCE_DIR}/cmake/cached-compiler)
endif()

# No fused operations and no fast-math: a race must give the same bits on every machine.
# GCC's std::stable_sort uses a function that GCC itself marks as deprecated.
add_compile_options(-Wall -Wextra -Wconversion -Wno-sign-conversion -Wno-deprecated-declarations -ffp-contract=off)
# Not for players: a later compiler or library may bring new warnings, and they must still get their game.
if(NOT CMAKE_BUILD_TYPE STREQUAL "Release")
    add_compile_options(-Werror)
endif()
# Makes the paths in failure messages relative: a cached object may have been compiled in another worktree.
add_compile_options(-fmacro-prefix-map=${CMAKE_SOURCE_DIR}/=)
if(CMAKE_CXX_COMPILER_ID STREQUAL "Clang")
    add_link_options(-fuse-ld=lld)
endif()

option(SANITIZE "Build with the address and undefined-behaviour sanitizers" OFF)
if(SANITIZE)
    add_compile_options(-fsanitize=address,undefined -fno-sanitize-recover=all -fno-omit-frame-pointer)
    add_link_options(-fsanitize=address,undefined)
endif()
