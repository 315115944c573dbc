namespace LoomC.DataStruct.Binary;

/// <summary>One line of a section's table: a name and the class and number of its values.</summary>
public struct VO_BinarySectionPropertyLine
{
    public int index;
    public string key;

    /// <summary>If null, the table decides for each section.</summary>
    public Type? type;

    public Type? itemType;

    /// <summary>Whether <see cref="length"/> is the index of the line that holds the number of values, not the number itself.</summary>
    public bool isRelativeLength;

    public int length;
    public object? defaultValue;
    public string memo;

    public readonly bool IsSectionType => type?.IsSubclassOf(typeof(BinarySectionPropertyTable)) == true;

    /// <summary>Whether the value is a list, also when it holds one item or none.</summary>
    public readonly bool IsList => isRelativeLength || length >= 2;
}
