// For the address sanitizer: the system's font library keeps what it has read until the program is gone.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig"; }
