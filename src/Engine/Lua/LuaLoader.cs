namespace Engine;

/// <summary>Returns the source of a module, or none when it has no such module; it may change the file name that errors show.</summary>
public delegate byte[]? LuaLoader(ref string fileName);
