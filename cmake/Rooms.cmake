# A room is a folder under src/ with one job. layer() makes an object library of each (components register
# themselves, and a static library would drop them) and a test program of what lies under tests/ at its path.
include(GoogleTest)

# What many files read of libraries: compiled once, for the rooms by the engine, for tests by their support.
set(COMMON_HEADERS <algorithm> <cmath> <condition_variable> <coroutine> <functional> <map> <memory> <mutex> <optional>
    <ranges> <set> <sstream> <stdexcept> <string> <unordered_map> <variant> <vector> <glm/vec2.hpp> <glm/vec3.hpp>)

set(ROOMS "" CACHE INTERNAL "")  # all rooms so far, as folders

function(layer name)
    set(ROOMS ${ROOMS} ${ARGN} CACHE INTERNAL "")
    foreach(folder ${ARGN})
        room(${folder})
    endforeach()
    foreach(folder ${ARGN})
        room_tests(${folder})
    endforeach()
endfunction()

function(target_of folder result)
    string(REPLACE "/" "_" target ${folder})
    set(${result} ${target} PARENT_SCOPE)
endfunction()

# A room inside a room is built by itself.
function(leave_inner_rooms folder files)
    set(own ${${files}})
    foreach(room ${ROOMS})
        if(room MATCHES "^${folder}/")
            list(FILTER own EXCLUDE REGEX "/(src|tests)/${room}/")
        endif()
    endforeach()
    set(${files} ${own} PARENT_SCOPE)
endfunction()

function(room folder)
    target_of(${folder} target)
    file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/src/${folder}/*.cpp)
    file(GLOB_RECURSE headers CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/src/${folder}/*.h)
    leave_inner_rooms(${folder} sources)
    if(NOT sources)
        add_library(${target} INTERFACE)
    else()
        set(checked ${CMAKE_BINARY_DIR}/layers/${target})
        add_custom_command(OUTPUT ${checked}
            COMMAND ${CMAKE_COMMAND} "-DFOLDER=${folder}" "-DALLOWED=${ROOMS}" "-DSTAMP=${checked}"
                -P ${CMAKE_SOURCE_DIR}/cmake/CheckIncludes.cmake
            DEPENDS ${sources} ${headers} ${CMAKE_SOURCE_DIR}/cmake/CheckIncludes.cmake
            WORKING_DIRECTORY ${CMAKE_SOURCE_DIR}
            VERBATIM)
        add_library(${target} OBJECT EXCLUDE_FROM_ALL ${sources} ${checked})  # programs take what they need
        target_include_directories(${target} PUBLIC ${CMAKE_SOURCE_DIR}/src)
        if(folder STREQUAL "engine")
            target_precompile_headers(engine PRIVATE ${COMMON_HEADERS})
        elseif(TARGET engine)
            target_precompile_headers(${target} REUSE_FROM engine)
            target_link_libraries(${target} PUBLIC $<TARGET_PROPERTY:engine,INTERFACE_LINK_LIBRARIES>)
        endif()
    endif()
endfunction()

# Links a program with every room that stands so far.
function(link_rooms program)
    foreach(folder ${ROOMS})
        target_of(${folder} target)
        target_link_libraries(${program} PRIVATE ${target})
    endforeach()
endfunction()

function(room_tests folder)
    if(SANITIZE AND NOT folder MATCHES "^(engine|store.*)$")
        return()
    endif()
    target_of(${folder} target)
    file(GLOB_RECURSE tests CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/${folder}/*.cpp)
    leave_inner_rooms(${folder} tests)
    if(NOT tests)
        return()
    endif()
    add_test_program(${folder} "${tests}")
endfunction()

function(add_test_program folder tests)
    target_of(${folder} target)
    add_executable(test_${target} ${tests})
    link_rooms(test_${target})
    target_include_directories(test_${target} PRIVATE ${CMAKE_SOURCE_DIR}/tests)
    target_link_libraries(test_${target} PRIVATE GTest::gmock GTest::gtest_main)
    if(TARGET engine)
        target_link_libraries(test_${target} PRIVATE test_support)
        target_precompile_headers(test_${target} REUSE_FROM test_support)
    endif()
    gtest_discover_tests(test_${target} TEST_PREFIX "${folder}: " DISCOVERY_MODE PRE_TEST
        WORKING_DIRECTORY ${CMAKE_BINARY_DIR} PROPERTIES TIMEOUT 300)
endfunction()

# What tests share: the fixture that plays like a person.
function(add_test_support)
    file(GLOB sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/support/*.cpp)
    add_library(test_support OBJECT ${sources})
    target_include_directories(test_support PRIVATE ${CMAKE_SOURCE_DIR}/tests ${CMAKE_SOURCE_DIR}/src)
    target_link_libraries(test_support PUBLIC $<TARGET_PROPERTY:engine,INTERFACE_LINK_LIBRARIES> GTest::gmock)
    target_compile_options(test_support PUBLIC -O0)  # what tests cost is their compilation
    target_precompile_headers(test_support PRIVATE ${COMMON_HEADERS} <gmock/gmock.h>)
endfunction()

# What concerns the whole game lies in tests/ itself.
function(add_game_tests)
    if(SANITIZE)
        return()
    endif()
    file(GLOB tests CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/*.cpp)
    add_test_program(game "${tests}")
endfunction()

function(add_programs)
    if(SANITIZE)
        return()
    endif()
    add_executable(play ${CMAKE_SOURCE_DIR}/src/main.cpp)
    link_rooms(play)
    add_dependencies(play game-server)

    file(GLOB_RECURSE benchmarks CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/benchmarks/*.cpp)
    if(benchmarks)
        add_executable(bench EXCLUDE_FROM_ALL ${benchmarks})
        link_rooms(bench)
        target_link_libraries(bench PRIVATE benchmark::benchmark)
    endif()
endfunction()
