namespace LoomC.DataStruct.Binary;

/// <summary>As a line's class: a text that is stored as its place in the file's pool of texts.</summary>
public sealed class StringPoolOffset;
