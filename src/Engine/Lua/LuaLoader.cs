namespace Engine;

/// <summary>Gives the text of a module, or none when it has no such module; it may change the name that errors show.</summary>
public delegate byte[]? LuaLoader(ref string fileName);
