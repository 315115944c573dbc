namespace Simple.BehaviorTree;

/// <summary>A kind of value, with the classes that declare it and share it.</summary>
public record ValueType(Type value, Type shareValue, enValueType type);

/// <summary>Which character a value means by itself.</summary>
public enum enValueCharacter
{
    none,
    self,
    target,
    max,
}

/// <summary>Which furniture a value means by itself: none.</summary>
public enum enValueFurniture
{
    none,
    max,
}

/// <summary>Which group a value means by itself.</summary>
public enum enValueGroup
{
    none,
    self,
    max,
}

/// <summary>Where a value is shared: nowhere, within a tree, or among all trees.</summary>
public enum enValueRegion
{
    constant,
    tree,
    global,
}

/// <summary>Which coach a value means by itself.</summary>
public enum enValueRoom
{
    none,
    self,
    max,
}

/// <summary>Which cell a value means by itself.</summary>
public enum enValueTile
{
    none,
    outdoor,
    max,
}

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
