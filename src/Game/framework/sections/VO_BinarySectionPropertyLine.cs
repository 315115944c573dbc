namespace LoomC.DataStruct.Binary;

/// <summary>One line of a section's table: a name and the class and number of its values.</summary>
public struct VO_BinarySectionPropertyLine
{
    public int index;
    public string key;

    /// <summary>None asks the table for each section.</summary>
    public Type? type;

    public Type? itemType;

    /// <summary>The number of values stands in the line at <see cref="length"/>.</summary>
    public bool isRelativeLength;

    public int length;
    public object? defaultValue;
    public string memo;

    public readonly bool IsSectionType => type?.IsSubclassOf(typeof(BinarySectionPropertyTable)) == true;

    /// <summary>Whether the value is a list, also when it holds one item or none.</summary>
    public readonly bool IsList => isRelativeLength || length >= 2;
}
