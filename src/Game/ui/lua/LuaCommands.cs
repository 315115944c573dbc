/// <summary>The commands that Lua scripts can execute.</summary>
public static class LuaCommands
{
    /// <summary>Registers many properties at once. From index 0, the table alternates between a factory's name and its list of properties.</summary>
    public static void FactoryRegisterBatchCommand(string command, object? args)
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
