#pragma once

#include <memory>
#include <pugixml.hpp>
#include <string>
#include <unordered_map>
#include <vector>

// One XML file below assets/.
class TemplateFile {
public:
    explicit TemplateFile(const std::string& path);

    pugi::xml_node Root() const { return _document.document_element(); }
    bool IsThere() const { return _isThere; }
    const std::string& Fault() const { return _fault; }  // why it cannot be read; empty when it can
    std::string PlaceOf(pugi::xml_node node) const { return PlaceOf(node.offset_debug()); }  // "assets/Prefabs/Feed.xml:12"

private:
    std::string PlaceOf(std::ptrdiff_t offset) const;

    std::string _path, _text, _fault;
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
