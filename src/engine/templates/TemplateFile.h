#pragma once

#include <memory>
#include <pugixml.hpp>
#include <string>
#include <unordered_map>

// An XML file below assets/. File names may have placeholders: "RaceCourse_{place}.xml" is used for every racecourse
// that has no file of its own.
class TemplateFile {
public:
    explicit TemplateFile(std::string path);

    pugi::xml_node Root() const { return _document.document_element(); }
    bool IsThere() const { return _isThere; }
    const std::string& Fault() const { return _fault; }  // why it cannot be read; empty when it can
    const std::string& Given() const { return _given; }  // the values of placeholders in its name: "place=3"
    std::string PlaceOf(pugi::xml_node node) const { return PlaceOf(node.offset_debug()); }  // "assets/Prefabs/Feed.xml:12"

private:
    void FindOpen(const std::string& assets);
    std::string PlaceOf(std::ptrdiff_t offset) const;

    std::string _path, _given, _text, _fault;
    bool _isThere;
    pugi::xml_document _document;
};

// Caches all files that have been read.
class TemplateFiles {
public:
    const TemplateFile& At(const std::string& path);  // below assets/, with extension

private:
    std::unordered_map<std::string, std::unique_ptr<TemplateFile>> _known;
};
