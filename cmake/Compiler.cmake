# GCC before 14 frees the temporaries of a coroutine twice: the game would crash at random.
if(CMAKE_CXX_COMPILER_ID STREQUAL "GNU" AND CMAKE_CXX_COMPILER_VERSION VERSION_LESS 14)
    message(FATAL_ERROR "GCC ${CMAKE_CXX_COMPILER_VERSION} miscompiles coroutines. "
        "Use clang 19, as the presets do (cmake --preset test), or GCC 14 and later.")
endif()

set(CMAKE_CXX_STANDARD 20)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS OFF)

find_program(CCACHE ccache)
if(CCACHE)
    set(CMAKE_CXX_COMPILER_LAUNCHER ${CMAKE_SOURCE_DIR}/cmake/cached-compiler)
endif()

# No fused operations and no fast-math: a race must give the same bits on every machine.
# GCC's library builds std::stable_sort on something that it calls deprecated itself.
add_compile_options(-Wall -Wextra -Werror -Wno-deprecated-declarations -ffp-contract=off)
if(CMAKE_CXX_COMPILER_ID STREQUAL "Clang")
    add_link_options(-fuse-ld=lld-19)
    add_compile_options("SHELL:-Xclang -fno-pch-timestamp")  # or the cache would never know a precompiled header again
endif()

option(SANITIZE "Build engine and store tests with the address and undefined-behaviour sanitizers" OFF)
if(SANITIZE)
    add_compile_options(-fsanitize=address,undefined -fno-sanitize-recover=all -fno-omit-frame-pointer)
    add_link_options(-fsanitize=address,undefined)
endif()
