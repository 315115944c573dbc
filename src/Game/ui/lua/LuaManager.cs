/// <summary>Lets the program call Lua functions, each through a delegate field.</summary>
public partial class LuaManager : ManagerBase
{
    private readonly Dictionary<string, Action<string, object?>> _luaCommandDic = [];

    /// <summary>Binds all delegates by name; the field of a missing function is null.</summary>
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
