// Tells the address sanitizer to ignore the font library, which never frees its cache.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig"; }
