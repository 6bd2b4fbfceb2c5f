/*
 * Builds, changes, searches and copies the tree of scene objects, and computes their places in
 * space. A parent owns its children and a scene owns its roots; only a root has `_scene` set, so
 * questions about the scene walk up to the root. New and cloned trees are built apart and handed
 * to the stage's Awaken once they hang in a scene. Placements are stored relative to the parent,
 * and world values are computed from the chain of parents at each call.
 */
#include "engine/Object.h"

#include <algorithm>
#include <cmath>
#include <glm/gtc/quaternion.hpp>
#include <glm/trigonometric.hpp>

#include "engine/App.h"

namespace {
// glm's constructor takes w first, while Rotation has it last.
glm::quat ToQuaternion(const Rotation& r) { return glm::quat(r.w, r.x, r.y, r.z); }
Rotation ToRotation(const glm::quat& q) { return {q.x, q.y, q.z, q.w}; }

// Each from 0 to 360.
Vector3 WithinOneTurn(Vector3 degrees)
{
    for (int axis = 0; axis < 3; ++axis) {
        degrees[axis] = std::fmod(degrees[axis], 360.0f);
        // fmod keeps the sign: -90 stays -90 and becomes 270 here, while 450 has already become
        // 90.
        if (degrees[axis] < 0) degrees[axis] += 360;
    }
    return degrees;
}

// Applied z, then x, then y.
glm::quat FromEuler(Vector3 degrees)
{
    // A quaternion holds the sine and cosine of half the angle.
    const Vector3 half = glm::radians(degrees) / 2.0f;
    const glm::quat x(std::cos(half.x), std::sin(half.x), 0, 0);
    const glm::quat y(std::cos(half.y), 0, std::sin(half.y), 0);
    const glm::quat z(std::cos(half.z), 0, 0, std::sin(half.z));
    return y * x * z;
}

// The inverse of FromEuler. It may return other angles for the same turn: (100, 0, 0) comes back
// as (80, 180, 180).
Vector3 ToEuler(const glm::quat& q)
{
    const glm::mat3 m = glm::mat3_cast(q);  // m[column][row]
    // Rounding can push the value slightly past 1, for which asin would return NaN.
    const float sine = std::clamp(-m[2][1], -1.0f, 1.0f);
    // Looking almost straight up or down, beyond about 89 degrees, the turns around y and z have
    // the same effect and cannot be told apart. All of it is then given to y, and z is 0.
    if (std::abs(sine) > 0.9999f)
        return WithinOneTurn(glm::degrees(Vector3(std::asin(sine), std::atan2(-m[0][2], m[0][0]), 0)));
    return WithinOneTurn(
        glm::degrees(Vector3(std::asin(sine), std::atan2(m[2][0], m[2][2]), std::atan2(m[0][1], m[1][1]))));
}

// On a canvas, x and y are worked out from the parent's current placement at each call, and only z
// is taken from `position`.
Vector3 PositionOf(const Placement& own, const Object* parent)
{
    if (!own.isOnCanvas) return own.position;
    const Vector2 place = parent ? Placement::AnchorPoint(parent->placement(), own.anchor) + own.anchoredPosition
                                 : own.anchoredPosition;
    return {place.x, place.y, own.position.z};
}
}

Object::Object(std::string name) : _name(std::move(name)) {}
Object::~Object() = default;

// ---- Making

std::unique_ptr<Object> Object::MakeApart(std::string name)
{
    return std::unique_ptr<Object>(new Object(std::move(name)));
}

// Takes ownership and appends the child as the last one. It does not awaken anything; callers do
// that when the tree is complete.
Object& Object::Adopt(std::unique_ptr<Object> child)
{
    child->_parent = this;
    _children.push_back(std::move(child));
    return *_children.back();
}

Handle<Object> Object::Make(std::string name, Handle<Object> parent) { return Place(MakeApart(std::move(name)), parent); }

Handle<Object> Object::Place(std::unique_ptr<Object> object, Handle<Object> parent)
{
    Object& placed = *object;
    Stage& stage = App::Current().stage();
    if (parent) {
        parent->Adopt(std::move(object));
    } else {
        placed._scene = &stage.ActiveScene();
        placed._scene->_roots.push_back(std::move(object));
    }
    // The parent may itself belong to a tree that stands apart. Nothing is awakened then, until
    // that tree is placed.
    if (!placed.IsPlaced()) return &placed;
    // Made before Awaken: if code that runs there destroys the object, the caller gets an empty
    // handle.
    const Handle<Object> handle(&placed);
    stage.Awaken(placed);
    return handle;
}

bool Object::IsPlaced() const
{
    const Object* root = this;
    while (root->_parent) root = root->_parent;
    return root->_scene;
}

// ---- Switches

bool Object::IsActiveInHierarchy() const
{
    for (const Object* object = this; object; object = object->_parent)
        if (!object->_isActive) return false;
    return true;
}

// The stage's Awaken is called for switching off as well as on. In a tree that stands apart only
// the flag changes, and Place calls Awaken later.
void Object::SetActive(bool isActive)
{
    if (_isActive == isActive) return;
    _isActive = isActive;
    if (IsPlaced()) App::Current().stage().Awaken(*this);
}

// ---- Family

std::vector<Handle<Object>> Object::Children() const
{
    // A separate list of handles, so callers may add, move or destroy children while they loop
    // over it.
    std::vector<Handle<Object>> children;
    children.reserve(_children.size());
    for (const auto& child : _children) children.emplace_back(child.get());
    return children;
}

Handle<Object> Object::Child(std::size_t index) const
{
    return index < _children.size() ? _children[index].get() : nullptr;
}

Handle<Object> Object::Root()
{
    Object* root = this;
    while (root->_parent) root = root->_parent;
    return root;
}

// Needs a parent or a scene, since one of them holds the list of siblings.
int Object::SiblingIndex() const
{
    const auto& siblings = _parent ? _parent->_children : _scene->_roots;
    const auto own = std::find_if(siblings.begin(), siblings.end(), [&](const auto& one) { return one.get() == this; });
    return static_cast<int>(own - siblings.begin());
}

void Object::SetSiblingIndex(int index)
{
    auto& siblings = _parent ? _parent->_children : _scene->_roots;
    // An index past the end means the last place, and a negative one the first.
    const int from = SiblingIndex(), to = std::clamp(index, 0, static_cast<int>(siblings.size()) - 1);
    // Moves one entry and keeps the order of the others: in A B C D, moving A from 0 to 2 gives B
    // C A D.
    if (from < to) std::rotate(siblings.begin() + from, siblings.begin() + from + 1, siblings.begin() + to + 1);
    else std::rotate(siblings.begin() + to, siblings.begin() + from, siblings.begin() + from + 1);
}

bool Object::IsBelow(const Object& ancestor) const
{
    for (const Object* object = _parent; object; object = object->_parent)
        if (object == &ancestor) return true;
    return false;
}

// Takes the object out of its parent or scene, one of which it must have. The caller then owns it,
// and must keep the result or the object is destroyed.
std::unique_ptr<Object> Object::Release()
{
    auto& siblings = _parent ? _parent->_children : _scene->_roots;
    const auto own = std::find_if(siblings.begin(), siblings.end(), [&](const auto& one) { return one.get() == this; });
    // Moved out before the erase, which would otherwise delete the object; the erase then removes
    // only the empty slot.
    auto released = std::move(*own);
    siblings.erase(own);
    _parent = nullptr;
    _scene = nullptr;
    return released;
}

void Object::SetParent(Handle<Object> parent, bool keepsWorldPlace)
{
    // With a null parent, an object that is already a root stays in the scene where it is.
    if (parent.get() == _parent && (parent || _scene)) return;
    // A cycle would make every walk up the parents endless.
    if (parent && (parent.get() == this || parent->IsBelow(*this)))
        throw std::logic_error(_name + " cannot stand below itself");

    // Read before Release, since both depend on the old parent.
    const Vector3 position = WorldPosition(), angles = WorldEulerAngles();
    auto released = Release();
    if (parent) {
        parent->Adopt(std::move(released));
    } else {
        _scene = &App::Current().stage().ActiveScene();
        _scene->_roots.push_back(std::move(released));
    }
    // Only position and angles are restored; the scale stays relative, so the object's size in the
    // world may change with the new parent.
    if (keepsWorldPlace) {
        SetWorldPosition(position);
        SetWorldEulerAngles(angles);
    }
    // IsActiveInHierarchy may give another answer below the new parent.
    if (IsPlaced()) App::Current().stage().Awaken(*this);
}

void Object::KeepAcrossScenes()
{
    _isKept = true;
    // A child only gets the flag and stays below its parent; only a root moves to the kept scene.
    if (_parent || !_scene) return;
    Scene& kept = App::Current().stage().KeptScene();
    if (_scene == &kept) return;
    auto released = Release();
    _scene = &kept;
    kept._roots.push_back(std::move(released));
}

// ---- Finding

Handle<Object> Object::Find(std::string_view path) const
{
    const std::size_t slash = path.find('/');
    const std::string_view name = path.substr(0, slash);
    for (const auto& child : _children) {
        if (child->_name != name) continue;
        if (slash == path.npos) return child.get();
        // Siblings may share a name: for "Panel/Title", a first Panel without a Title is passed
        // over and the next one is tried.
        if (const auto found = child->Find(path.substr(slash + 1))) return found;
    }
    return nullptr;
}

// Searches depth first, so a match deep below the first child wins over a second child that
// matches directly.
Handle<Object> Object::FindDescendant(std::string_view name) const
{
    for (const auto& child : _children) {
        if (child->_name == name) return child.get();
        if (const auto found = child->FindDescendant(name)) return found;
    }
    return nullptr;
}

void Object::ForEach(const std::function<void(Object&)>& visit)
{
    visit(*this);
    // Looped by index because `visit` may append children, which would invalidate iterators.
    for (std::size_t i = 0; i < _children.size(); ++i) _children[i]->ForEach(visit);
}

// ---- Components

Component& Object::Add(const ComponentInfo& info)
{
    std::unique_ptr<Component> made(info.create());
    Component& component = *made;
    // The host and the info must be set before Awaken, so that code which runs there can use them.
    component._host = this;
    component._info = &info;
    _components.push_back(std::move(made));
    if (IsPlaced()) App::Current().stage().Awaken(component);
    return component;
}

void Object::Remove(Handle<Component> component)
{
    // A component of another object is ignored.
    if (component && component->_host == this) App::Current().stage().Destroy(*component);
}

// ---- End

bool Object::IsMarked() const
{
    for (const Object* object = this; object; object = object->_parent)
        if (object->_isMarked) return true;
    return false;
}

void Object::Destroy()
{
    // A second call changes nothing, so the stage is given the object only once.
    if (_isMarked || _isGoing) return;
    _isMarked = true;
    App::Current().stage().Mark(*this);
}

void Object::DestroyNow()
{
    // An object already marked by Destroy can still be destroyed at once.
    if (!_isGoing) App::Current().stage().Destroy(*this);
}

// The object leaves its parent for the rest of the frame, so it does not vanish with the parent if
// that is destroyed first. It keeps its world position, but its angles and scale are now taken
// without the parent's.
void Object::DetachAndDestroy()
{
    Destroy();
    if (!_parent) return;
    const Vector3 position = WorldPosition();
    auto released = Release();
    _scene = &App::Current().stage().ActiveScene();
    _scene->_roots.push_back(std::move(released));
    // As a root, its own position is its world position.
    SetPosition(position);
}

// ---- Cloning

Handle<Object> Object::Clone(Handle<Object> parent)
{
    // The order matters. CopyTree first notes the twin of each object in `_copy`; only then can
    // CopyFields redirect a reference from one branch to another. The notes are cleared
    // afterwards, and Place comes last, so that components awaken with their fields filled in.
    auto copy = CopyTree();
    CopyFields();
    ForEach([](Object& original) { original._copy = nullptr; });
    return Place(std::move(copy), parent);
}

// Copies the structure without the components' fields. The marks for destruction and for keeping
// across scenes are not copied.
std::unique_ptr<Object> Object::CopyTree()
{
    auto copy = MakeApart(_name);
    _copy = copy.get();
    copy->_tag = _tag;
    copy->_isActive = _isActive;
    copy->_placement = _placement;
    copy->_components.reserve(_components.size());
    for (const auto& component : _components) {
        // Added in the same order as the originals, because CopyFields pairs them by index. The
        // copy stands apart, so Add does not awaken them.
        Component& twin = copy->Add(*component->_info);
        twin._isEnabled = component->_isEnabled;
    }
    copy->_children.reserve(_children.size());
    for (const auto& child : _children) copy->Adopt(child->CopyTree());
    return copy;
}

namespace {
// After a plain copy, a field still points to what the original pointed to. If that has a twin in
// the copied tree, the field is pointed there; targets outside the tree are kept. Lists and groups
// are searched recursively.
void PointIntoCopy(const FieldKind& kind, void* field, Object* (*copyOf)(Living*))
{
    switch (kind.shape) {
    case FieldKind::Shape::Part:
        if (Object* const twin = copyOf(kind.target(field))) kind.take(field, *twin);
        return;
    case FieldKind::Shape::List:
        // `at` returns null past the last item, which ends the loop.
        for (std::size_t i = 0; void* const item = kind.at(field, i); ++i) PointIntoCopy(*kind.element, item, copyOf);
        return;
    case FieldKind::Shape::Group:
        for (const Field& part : kind.fields()) PointIntoCopy(*part.kind, part.In(field), copyOf);
        return;
    default: return;
    }
}
}

void Object::CopyFields()
{
    // Gives the copied object, also for a component, by way of its host. Null means that the
    // target is not part of the cloned tree.
    Object* (*const copyOf)(Living*) = [](Living* original) -> Object* {
        if (!original) return nullptr;
        if (const auto* object = dynamic_cast<Object*>(original)) return object->_copy.get();
        const auto* component = dynamic_cast<Component*>(original);
        return component && component->Host() ? component->Host()->_copy.get() : nullptr;
    };
    for (std::size_t i = 0; i < _components.size(); ++i) {
        const ComponentInfo& info = *_components[i]->_info;
        const void* const from = info.whole(_components[i].get());
        void* const to = info.whole(_copy->_components[i].get());
        for (const Field& field : info.fields()) {
            field.kind->copy(field.In(to), field.In(from));
            // Relies on the order of the Shape enumeration: Part, List and Group must come after
            // Member.
            if (field.kind->shape > FieldKind::Shape::Member) PointIntoCopy(*field.kind, field.In(to), copyOf);
        }
    }
    for (const auto& child : _children) child->CopyFields();
}

// ---- Place in space

Vector3 Object::Position() const { return PositionOf(_placement, _parent); }

// The reverse of PositionOf: with the anchor point at (100, 50), the position (130, 40) is stored
// as the anchored position (30, -10).
void Object::SetPosition(Vector3 position)
{
    _placement.position = position;
    if (!_placement.isOnCanvas) return;
    _placement.anchoredPosition = Vector2(position.x, position.y);
    if (_parent) _placement.anchoredPosition -= Placement::AnchorPoint(_parent->_placement, _placement.anchor);
}

// At each level the place is scaled, then turned, then moved. With scale 2 and position (10, 0,
// 0), a root without rotation takes (1, 0, 0) to (12, 0, 0).
Vector3 Object::ToWorld(Vector3 place) const
{
    for (const Object* object = this; object; object = object->_parent)
        place = object->Position() + ToQuaternion(object->_placement.rotation) * (place * object->_placement.scale);
    return place;
}

// Undoes ToWorld in reverse order, from the root down: move, turn, then scale.
Vector3 Object::ToLocal(Vector3 place) const
{
    if (_parent) place = _parent->ToLocal(place);
    place = glm::inverse(ToQuaternion(_placement.rotation)) * (place - Position());
    // An axis with scale 0 cannot be reversed; it is left undivided to avoid infinity or NaN.
    for (int axis = 0; axis < 3; ++axis)
        if (_placement.scale[axis] != 0) place[axis] /= _placement.scale[axis];
    return place;
}

Vector3 Object::WorldPosition() const { return _parent ? _parent->ToWorld(Position()) : Position(); }
void Object::SetWorldPosition(Vector3 position) { SetPosition(_parent ? _parent->ToLocal(position) : position); }

Vector3 Object::Scale() const { return _placement.scale; }
void Object::SetScale(Vector3 scale) { _placement.scale = scale; }

Vector3 Object::EulerAngles() const { return _placement.eulerAngles; }

// The angles are stored beside the rotation, so that they read back as they were set, within one
// turn, and not as other angles for the same rotation.
void Object::SetEulerAngles(Vector3 degrees)
{
    _placement.eulerAngles = WithinOneTurn(degrees);
    _placement.rotation = ToRotation(FromEuler(degrees));
}

namespace {
glm::quat WorldRotation(const Object* object)
{
    glm::quat rotation(1, 0, 0, 0);
    // A parent's rotation applies after the child's, so it is multiplied from the left. A null
    // object gives no rotation.
    for (; object; object = object->Parent().get()) rotation = ToQuaternion(object->placement().rotation) * rotation;
    return rotation;
}

bool IsTurned(const Object* object)
{
    for (; object; object = object->Parent().get())
        if (object->EulerAngles() != Vector3(0, 0, 0)) return true;
    return false;
}
}

Vector3 Object::WorldEulerAngles() const
{
    // Without a turned ancestor the own angles are the world angles, and are returned without a
    // lossy trip through a quaternion.
    return IsTurned(_parent) ? ToEuler(WorldRotation(this)) : _placement.eulerAngles;
}

void Object::SetWorldEulerAngles(Vector3 degrees)
{
    if (!IsTurned(_parent)) return SetEulerAngles(degrees);
    // World rotation is the parent's times the own, so the parent's inverse gives the own.
    const glm::quat rotation = glm::inverse(WorldRotation(_parent)) * FromEuler(degrees);
    _placement.rotation = ToRotation(rotation);
    _placement.eulerAngles = ToEuler(rotation);
}

// Turns the forward axis (z) towards a place in the world: `part` 1 turns all the way, 0.5 half of
// it.
void Object::TurnTo(Vector3 place, float part)
{
    const Vector3 way = place - WorldPosition();
    // At the place itself there is no direction to look in.
    if (way == Vector3(0, 0, 0)) return;
    // A positive turn around x tips forward down, hence the minus: a way of (0, 1, 1) gives x =
    // -45, and (1, 0, 1) gives y = 45.
    const Vector3 look =
        glm::degrees(Vector3(-std::atan2(way.y, std::hypot(way.x, way.z)), std::atan2(way.x, way.z), 0));
    SetWorldEulerAngles(part == 1 ? look : ToEuler(glm::slerp(WorldRotation(this), FromEuler(look), part)));
}

Vector3 Object::Forward() const { return WorldRotation(this) * Vector3(0, 0, 1); }
Vector3 Object::Right() const { return WorldRotation(this) * Vector3(1, 0, 0); }
Vector3 Object::Up() const { return WorldRotation(this) * Vector3(0, 1, 0); }

// ---- Place on a canvas

Vector2 Object::Size() const { return _placement.size; }
void Object::SetSize(Vector2 size) { _placement.size = size; }

// Unlike SetSize, this holds still the point of the object at the fraction `anchor` of its size.
// With anchor 0, pivot 0.5 and a width from 100 to 200, the position moves by 50 and the left edge
// stays.
void Object::Resize(Vector2 size)
{
    // Needs the old size, so it must come before the assignment.
    _placement.anchoredPosition += (_placement.anchor - _placement.pivot) * (_placement.size - size);
    _placement.size = size;
}

// The anchored position is kept, so an object on a canvas moves along with its anchor.
void Object::SetAnchor(Vector2 anchor) { _placement.anchor = anchor; }
Vector2 Object::Pivot() const { return _placement.pivot; }
void Object::SetPivot(Vector2 pivot) { _placement.pivot = pivot; }

// Children come first, so that a parent's hook can use their finished layout. They are visited
// even below an inactive object, whose own hooks are skipped. Both loops go by index, as a hook
// may add to the lists.
void Object::LayOut()
{
    for (std::size_t i = 0; i < _children.size(); ++i) _children[i]->LayOut();
    if (!_isActive) return;
    for (std::size_t i = 0; i < _components.size(); ++i)
        if (_components[i]->_info->hasLayoutHook && _components[i]->_isEnabled) _components[i]->OnLayout();
}

Vector2 Object::AnchoredPosition() const { return _placement.anchoredPosition; }

void Object::SetAnchoredPosition(Vector2 position)
{
    // From here on, Position takes x and y from the anchor and no longer from `position`.
    _placement.isOnCanvas = true;
    _placement.anchoredPosition = position;
}
