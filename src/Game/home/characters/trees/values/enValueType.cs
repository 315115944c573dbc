namespace Simple.BehaviorTree;

/// <summary>What a value of a behaviour can hold.</summary>
public enum enValueType
{
    Int,
    Float,
    Bool,
    String,
    Vector3,
    SceneObject,
    Character,
    Tile,
    Furniture,
    Group,
    Room,
    max,
}
