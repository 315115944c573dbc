namespace LoomC.DataStruct.Binary;

/// <summary>Stands for a line's class: a text that is stored as an offset into the string pool.</summary>
public sealed class StringPoolOffset;
