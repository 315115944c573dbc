/// <summary>The commands that Lua gives the program.</summary>
public static class LuaCommands
{
    /// <summary>Registers many properties at once: a factory's name, its list of properties, the next name, and so on from index 0.</summary>
    public static void FactoryRegisterBatchCommand(string cmd, object? args)
    {
        var table = (ScriptTable)args!;
        for (var index = 0; index < table.Length; index += 2)
        {
            var name = table.Get<string>(index) ?? throw new ArgumentException($"There is no factory name at index {index}.");
            var factory = CBus.Instance.GetFactory(name, false, false)!;
            foreach (var property in table.Get<ScriptTable>(index + 1)!.ToList<ScriptTable>())
                factory.RegPropertyOutside(
                    property.Get<string>("mod") ?? "",
                    property.Get<string>("name") ?? "",
                    property.Get<string>("type") ?? "String",
                    property.Get<string>("des") ?? "",
                    property["arg0"],
                    property["arg1"],
                    property.Get<bool>("isDarken"),
                    property.Get<string>("pythonName") ?? "",
                    property.Has("pythonType") ? property.Get<int>("pythonType") : -1,
                    property.Get<string>("detail") ?? "",
                    property.Get<bool>("pyIgnore"));
        }
    }
}
