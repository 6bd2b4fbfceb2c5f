# A room is a folder under src/ with one job. Its code is an object library: components register themselves, and a
# static library would drop them. Its tests are a program of their own, from the same path under tests/.
include(GoogleTest)

# Library headers that many files include. They are part of every precompiled header.
set(COMMON_HEADERS <algorithm> <cmath> <condition_variable> <coroutine> <functional> <map> <memory> <mutex> <optional>
    <ranges> <set> <sstream> <stdexcept> <string> <unordered_map> <variant> <vector> <glm/vec2.hpp> <glm/vec3.hpp>)

# Headers that rarely change, and that most files of a room and of the rooms after it include. A room with such a list
# has a precompiled header, which the rooms after it reuse.
set(STEADY_engine <engine/App.h> <engine/Object.h> <engine/StreamSources.h> <engine/Value.h>)
set(STEADY_store <store/BaseModel.h>)
set(STEADY_ui <data/UserModel.h> <data/UserRacerModel.h> <framework/touch/ExCustomTrigger.h> <ui/Ask.h>
    <ui/CommonView.h>)

set(ROOMS "")  # all so far, as folders

# Adds rooms, the lowest first. Each may include the rooms that were added before it.
macro(add_rooms)
    foreach(folder ${ARGN})
        list(APPEND ROOMS ${folder})
        add_room(${folder})
    endforeach()
endmacro()

function(add_room folder)
    string(REPLACE "/" "_" room ${folder})
    find_sources(sources src/${folder})
    file(GLOB_RECURSE headers CONFIGURE_DEPENDS src/${folder}/*.h)
    set(checked ${CMAKE_BINARY_DIR}/layers/${room})
    add_custom_command(OUTPUT ${checked}
        COMMAND ${CMAKE_COMMAND} "-DFOLDER=${folder}" "-DALLOWED=${ROOMS}" "-DSTAMP=${checked}"
            -P ${CMAKE_SOURCE_DIR}/cmake/CheckIncludes.cmake
        DEPENDS ${sources} ${headers} cmake/CheckIncludes.cmake
        WORKING_DIRECTORY ${CMAKE_SOURCE_DIR}
        VERBATIM)
    add_library(${room} OBJECT ${sources} ${checked})
    target_include_directories(${room} PUBLIC src)
    if(PRECOMPILED)
        target_link_libraries(${room} PUBLIC $<TARGET_PROPERTY:engine,INTERFACE_LINK_LIBRARIES>)
    endif()
    if(STEADY_${room})
        target_precompile_headers(${room} PRIVATE ${COMMON_HEADERS} ${STEADY_${room}})
        set(PRECOMPILED ${room} PARENT_SCOPE)
    elseif(PRECOMPILED)
        target_precompile_headers(${room} REUSE_FROM ${PRECOMPILED})
    endif()
endfunction()

# Links a program with all rooms that were added so far.
function(link_rooms program)
    string(REPLACE "/" "_" rooms "${ROOMS}")
    target_link_libraries(${program} PRIVATE ${rooms})
endfunction()

# Adds a test program test_ROOM for each of these rooms. It is linked only with the rooms that were added so far.
function(add_tests)
    foreach(folder ${ARGN})
        find_sources(sources tests/${folder})
        string(REPLACE "/" "_" room ${folder})
        add_test_program(${room} ${sources})
    endforeach()
endfunction()

function(add_test_program name)
    add_executable(test_${name} ${ARGN})
    link_rooms(test_${name})
    target_link_libraries(test_${name} PRIVATE GTest::gmock GTest::gtest_main)
    if(TARGET engine)
        target_link_libraries(test_${name} PRIVATE test_support)
    endif()
    if(name STREQUAL "net")  # from here on, tests use GameTest
        target_precompile_headers(test_net PRIVATE ${COMMON_HEADERS} <gmock/gmock.h> <support/GameTest.h>)
    elseif(TARGET test_net)
        target_precompile_headers(test_${name} REUSE_FROM test_net)
    elseif(TARGET engine)
        target_precompile_headers(test_${name} REUSE_FROM test_support)
    endif()
    run_tests(${name})
endfunction()

# The rooms in SANITIZED are tested under the sanitizers, each as a single test, because such a program takes long to
# start. In other builds, their tests are only built on request.
function(run_tests name)
    if(NOT name IN_LIST SANITIZED)
        gtest_discover_tests(test_${name} TEST_PREFIX "${name}: " DISCOVERY_MODE PRE_TEST
            WORKING_DIRECTORY ${CMAKE_BINARY_DIR} PROPERTIES TIMEOUT 300)
    elseif(SANITIZE)
        add_test(NAME ${name} COMMAND test_${name} WORKING_DIRECTORY ${CMAKE_BINARY_DIR})
    else()
        set_target_properties(test_${name} PROPERTIES EXCLUDE_FROM_ALL ON)
    endif()
endfunction()

# Finds all .cpp files in a folder, except those of rooms inside it.
function(find_sources result folder)
    file(GLOB_RECURSE sources RELATIVE ${CMAKE_SOURCE_DIR} CONFIGURE_DEPENDS ${folder}/*.cpp)
    foreach(room ${ROOMS})
        if(NOT folder MATCHES "/${room}$")
            list(FILTER sources EXCLUDE REGEX "^(src|tests)/${room}/")
        endif()
    endforeach()
    set(${result} ${sources} PARENT_SCOPE)
endfunction()
