#include "store/StoredRow.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdio>
#include <limits>
#include <mutex>
#include <typeinfo>
#include <unordered_map>

#include "engine/Field.h"

namespace {
using Kind = ValueError::Kind;

const char* Describe(Kind kind)
{
    switch (kind) {
    case Kind::Format: return "has a text of the wrong form";
    case Kind::Overflow: return "has a number that is too large";
    case Kind::Cast: return "has a value of the wrong kind";
    case Kind::MissingKey: return "is missing";
    case Kind::MissingValue: return "is null";
    }
    return "";
}

std::string_view Trim(std::string_view text)
{
    constexpr std::string_view kBlanks = " \t\r\n\v\f";
    const auto first = text.find_first_not_of(kBlanks);
    return first == text.npos ? std::string_view() : text.substr(first, text.find_last_not_of(kBlanks) - first + 1);
}

bool IsSameWord(std::string_view text, std::string_view smallLetters)
{
    return std::equal(text.begin(), text.end(), smallLetters.begin(), smallLetters.end(),
                      [](char letter, char small) { return (letter | ('a' ^ 'A')) == small; });
}

// Converts the value of one key to the type of its field.
class Conversion {
public:
    Conversion(const Value& value, std::string_view key) : _value(value), _key(key) {}

    void StoreIn(void* place, const FieldKind& kind) const
    {
        if (&kind == &kFieldKind<int>) *static_cast<int*>(place) = ToWhole<int>();
        else if (&kind == &kFieldKind<std::string>) *static_cast<std::string*>(place) = ToText();
        else if (&kind == &kFieldKind<bool>) *static_cast<bool*>(place) = ToBool();
        else if (&kind == &kFieldKind<std::int64_t>) *static_cast<std::int64_t*>(place) = ToWhole<std::int64_t>();
        else if (&kind == &kFieldKind<float>) *static_cast<float*>(place) = ToReal<float>();
        else if (&kind == &kFieldKind<double>) *static_cast<double*>(place) = ToReal<double>();
        else if (kind.shape == FieldKind::Shape::Member) kind.setNumber(place, ToWhole<int>());
        else if (&kind == &kFieldKind<std::vector<int>>) *static_cast<std::vector<int>*>(place) = ToNumbers();
        else if (&kind == &kFieldKind<ValueList>) *static_cast<ValueList*>(place) = ToList();
        else if (&kind == &kFieldKind<Vector3>) *static_cast<Vector3*>(place) = ToSame<Vector3>();
        else if (&kind == &kFieldKind<DateTime>) *static_cast<DateTime*>(place) = ToSame<DateTime>();
        else Fail(Kind::Cast);
    }

private:
    template <class Whole>
    Whole ToWhole() const
    {
        if (const auto* number = _value.As<std::int64_t>()) {
            if (*number != static_cast<Whole>(*number)) Fail(Kind::Overflow);
            return static_cast<Whole>(*number);
        }
        if (const auto* real = _value.As<double>()) {
            const double rounded = std::nearbyint(*real);  // a half goes to the even neighbour
            constexpr auto kLimit = -static_cast<double>(std::numeric_limits<Whole>::min());
            if (!(rounded >= -kLimit && rounded < kLimit)) Fail(Kind::Overflow);
            return static_cast<Whole>(rounded);
        }
        if (const auto* text = _value.Text()) return Parse<Whole>(*text);
        return ToSame<bool>() ? 1 : 0;
    }

    template <class Real>
    Real ToReal() const
    {
        if (const auto* real = _value.As<double>()) {
            // An infinite number could not be written to the file.
            if (std::abs(*real) > static_cast<double>(std::numeric_limits<Real>::max())) Fail(Kind::Overflow);
            return static_cast<Real>(*real);
        }
        if (const auto* number = _value.As<std::int64_t>()) return static_cast<Real>(*number);
        if (const auto* text = _value.Text()) return Parse<Real>(*text);
        return ToSame<bool>() ? Real{1} : Real{0};
    }

    template <class Number>
    Number Parse(std::string_view text) const
    {
        text = Trim(text);
        if (text.starts_with('+') && !text.substr(1).starts_with('-')) text.remove_prefix(1);
        Number number{};
        const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
        if (error == std::errc::invalid_argument || end != text.data() + text.size()) Fail(Kind::Format);
        if (error == std::errc::result_out_of_range) Fail(Kind::Overflow);
        if constexpr (std::is_floating_point_v<Number>)
            if (!std::isfinite(number)) Fail(Kind::Format);  // "inf" and "nan"
        return number;
    }

    bool ToBool() const
    {
        if (const auto* number = _value.As<std::int64_t>()) return *number != 0;
        if (const auto* real = _value.As<double>()) return *real != 0;
        if (const auto* text = _value.Text()) {
            if (IsSameWord(Trim(*text), "true")) return true;
            if (IsSameWord(Trim(*text), "false")) return false;
            Fail(Kind::Format);
        }
        return ToSame<bool>();
    }

    std::string ToText() const
    {
        if (const auto* text = _value.Text()) return *text;
        if (const auto* number = _value.As<std::int64_t>()) return std::to_string(*number);
        if (const auto* real = _value.As<double>()) {
            char digits[32];
            std::snprintf(digits, sizeof digits, "%.15G", *real);
            return digits;
        }
        if (_value.IsNull()) return "";
        return ToSame<bool>() ? "True" : "False";
    }

    ValueList ToList() const
    {
        const auto list = _value.List();
        if (!list) Fail(Kind::Cast);
        return *list;
    }

    std::vector<int> ToNumbers() const
    {
        std::vector<int> numbers;
        for (const Value& item : ToList()) numbers.push_back(Conversion(item, _key).ToWhole<int>());
        return numbers;
    }

    template <class T>
    const T& ToSame() const
    {
        const T* same = _value.As<T>();
        if (!same) Fail(Kind::Cast);
        return *same;
    }

    [[noreturn]] void Fail(Kind kind) const { throw ValueError(kind, _key); }

    const Value& _value;
    std::string_view _key;
};

template <class T>
const T& As(const void* place) { return *static_cast<const T*>(place); }

Value ValueAt(const void* place, const FieldKind& kind)
{
    if (&kind == &kFieldKind<int>) return As<int>(place);
    if (&kind == &kFieldKind<std::string>) return As<std::string>(place);
    if (&kind == &kFieldKind<bool>) return As<bool>(place);
    if (&kind == &kFieldKind<std::int64_t>) return As<std::int64_t>(place);
    if (&kind == &kFieldKind<float>) return As<float>(place);
    if (&kind == &kFieldKind<double>) return As<double>(place);
    if (kind.shape == FieldKind::Shape::Member) return kind.number(place);
    if (&kind == &kFieldKind<std::vector<int>>) {
        const auto& numbers = As<std::vector<int>>(place);
        return ValueList(numbers.begin(), numbers.end());
    }
    if (&kind == &kFieldKind<ValueList>) return As<ValueList>(place);
    if (&kind == &kFieldKind<Vector3>) return As<Vector3>(place);
    if (&kind == &kFieldKind<DateTime>) return As<DateTime>(place);
    return {};
}

// The fields of a row class, found by name.
class RowFields {
public:
    explicit RowFields(const FieldList& fields) : _fields(fields)
    {
        for (std::size_t i = 0; i < fields.size(); ++i) _places.emplace(fields[i].name, i);
    }

    static const RowFields& Of(const std::type_info& rowClass)
    {
        // Rows are also read on worker threads.
        static std::mutex mutex;
        static std::unordered_map<const std::type_info*, RowFields> known;
        const std::lock_guard lock(mutex);
        if (const auto found = known.find(&rowClass); found != known.end()) return found->second;
        const FieldList* fields = FindFieldsOf(rowClass);
        if (!fields) throw std::logic_error(std::string("a row was not made by NewRow: ") + rowClass.name());
        return known.emplace(&rowClass, *fields).first->second;
    }

    const FieldList& List() const { return _fields; }

    // Most keys come in the order of the fields: the one after the last is tried first.
    const Field* Find(std::string_view key, const Field* last) const
    {
        const Field* const next = last ? last + 1 : _fields.data();
        if (next != _fields.data() + _fields.size() && next->name == key) return next;
        const auto place = _places.find(key);
        return place == _places.end() ? nullptr : &_fields[place->second];
    }

private:
    const FieldList& _fields;
    std::unordered_map<std::string_view, std::size_t> _places;
};
}

ValueError::ValueError(Kind kind, std::string_view what)
    : std::runtime_error('"' + std::string(what) + "\" " + Describe(kind)), kind(kind)
{
}

ValueMap StoredRow::StoredFields() const
{
    const void* const whole = dynamic_cast<const void*>(this);
    const FieldList& fields = RowFields::Of(typeid(*this)).List();
    ValueMap values;
    values.Reserve(fields.size());
    for (const Field& field : fields) values.Append(std::string(field.name), ValueAt(field.In(whole), *field.kind));
    return values;
}

bool StoredRow::Knows(const ValueMap& stored) const
{
    const RowFields& fields = RowFields::Of(typeid(*this));
    const auto known =
        std::ranges::count_if(stored, [&](const auto& entry) { return fields.Find(entry.first, nullptr) != nullptr; });
    return 2 * static_cast<std::size_t>(known) >= stored.size();
}

template <class T>
T StoredRow::Convert(const Value& value, std::string_view what)
{
    T converted;
    Conversion(value, what).StoreIn(&converted, kFieldKind<T>);
    return converted;
}
template int StoredRow::Convert<int>(const Value&, std::string_view);
template float StoredRow::Convert<float>(const Value&, std::string_view);
template bool StoredRow::Convert<bool>(const Value&, std::string_view);
template std::string StoredRow::Convert<std::string>(const Value&, std::string_view);

int StoredRow::IdOf(const ValueMap& values)
{
    const Value* id = values.Find("id");
    if (!id) throw ValueError(Kind::MissingKey, "id");
    if (id->IsNull()) throw ValueError(Kind::MissingValue, "id");
    if (id->As<bool>()) return 0;
    if (const auto* real = id->As<double>(); real && *real != std::floor(*real)) return 0;
    try {
        return Convert<int>(*id, "id");
    } catch (const ValueError&) {
        return 0;
    }
}

void StoredRow::Fill(const ValueMap& values, Nulls nulls)
{
    if (values.empty()) return;
    void* const whole = dynamic_cast<void*>(this);
    const RowFields& fields = RowFields::Of(typeid(*this));
    const Field* last = nullptr;
    for (const auto& [key, value] : values) {
        if (value.IsNull() && nulls == Nulls::Skip) continue;
        const Field* field = fields.Find(key, last);
        if (!field) continue;
        Conversion(value, key).StoreIn(field->In(whole), *field->kind);
        last = field;
    }
}
