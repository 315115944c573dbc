namespace Simple.BehaviorTree;

/// <summary>A type of value, with the classes that declare it and share it.</summary>
public record ValueType(Type value, Type shareValue, enValueType type);

/// <summary>The character that a value refers to by default.</summary>
public enum enValueCharacter
{
    none,
    self,
    target,
    max,
}

/// <summary>The furniture that a value refers to by default: none.</summary>
public enum enValueFurniture
{
    none,
    max,
}

/// <summary>The group that a value refers to by default.</summary>
public enum enValueGroup
{
    none,
    self,
    max,
}

/// <summary>The scope of a value: a constant, one tree, or all trees.</summary>
public enum enValueRegion
{
    constant,
    tree,
    global,
}

/// <summary>The coach that a value refers to by default.</summary>
public enum enValueRoom
{
    none,
    self,
    max,
}

/// <summary>The cell that a value refers to by default.</summary>
public enum enValueTile
{
    none,
    outdoor,
    max,
}

/// <summary>The types of values in a behaviour.</summary>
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
