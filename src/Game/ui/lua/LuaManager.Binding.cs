using System.Reflection;

public partial class LuaManager
{
    private static readonly (FieldInfo Field, CallAttribute Call)[] Calls =
        [.. typeof(LuaManager).GetFields().Where(field => field.IsDefined(typeof(CallAttribute))).Select(field => (field, field.GetCustomAttribute<CallAttribute>()!))];

    // If a table is missing, its delegates keep their values.
    private void BindAll()
    {
        foreach (var group in Calls.GroupBy(entry => entry.Call.Table))
            if (CBus.Instance.luaEnv!.Get<object>(group.Key) is ScriptTable table)
                foreach (var (field, call) in group)
                    field.SetValue(this, table.Get(call.Name ?? field.Name, field.FieldType));
    }

    private void UnbindAll()
    {
        foreach (var (field, _) in Calls)
            field.SetValue(this, null);
    }

    /// <summary>Binds a delegate field to a function of a Lua table. Without a name, the function has the same name as the field.</summary>
    [AttributeUsage(AttributeTargets.Field)]
    private sealed class CallAttribute(string table, string? name = null) : Attribute
    {
        public string Table => table;

        public string? Name => name;
    }
}
