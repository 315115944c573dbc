/// <summary>The base of the global config records.</summary>
public class ConfigCA : CABase
{
    // Kinds that Lua adds have it, too.
    [Obsolete, Property("英文文件名", For = "*")] public string nameEN = "";
}
