#pragma once

#include <memory>
#include <pugixml.hpp>
#include <string>
#include <unordered_map>
#include <vector>

// One XML file below assets/. The name of a file may leave words open: "RaceCourse_{place}.xml" is every racecourse that
// has no file of its own.
class TemplateFile {
public:
    explicit TemplateFile(std::string path);

    pugi::xml_node Root() const { return _document.document_element(); }
    bool IsThere() const { return _isThere; }
    const std::string& Fault() const { return _fault; }  // why it cannot be read; empty when it can
    const std::string& Given() const { return _given; }  // what its name has left open: "place=3"
    std::string PlaceOf(pugi::xml_node node) const { return PlaceOf(node.offset_debug()); }  // "assets/Prefabs/Feed.xml:12"

private:
    void FindOpen(const std::string& assets);
    std::string PlaceOf(std::ptrdiff_t offset) const;

    std::string _path, _given, _text, _fault;
    bool _isThere;
    pugi::xml_document _document;
};

// All that were read so far.
class TemplateFiles {
public:
    const TemplateFile& At(const std::string& path);  // below assets/, with its ending

private:
    std::unordered_map<std::string, std::unique_ptr<TemplateFile>> _known;
};
