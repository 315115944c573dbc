/// <summary>The program's way into Lua: one field for each Lua function that it calls.</summary>
public partial class LuaManager : ManagerBase
{
    private readonly Dictionary<string, Action<string, object?>> _luaCommandDic = [];

    /// <summary>Looks every function up by name; one that is missing leaves its field empty.</summary>
    public void InitLuaDelegate()
    {
        BindAll();
        regLuaCommand("PropertyRegister", LuaCommands.FactoryRegisterBatchCommand);
    }

    public void regLuaCommand(string cmd, Action<string, object?> callback) => _luaCommandDic[cmd] = callback;

    public void ExecuteLuaCommand(string cmd, object? args) => _luaCommandDic.Get(cmd)?.Invoke(cmd, args);

    public override void Destroy()
    {
        base.Destroy();
        UnbindAll();
    }
}
