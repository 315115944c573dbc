/// <summary>Lets the program call Lua functions, each through a delegate field.</summary>
public partial class LuaManager : ManagerBase
{
    private readonly Dictionary<string, Action<string, object?>> _commands = [];

    /// <summary>Binds all delegates by name; the field of a missing function is null.</summary>
    public void InitLuaDelegate()
    {
        BindAll();
        regLuaCommand("PropertyRegister", LuaCommands.FactoryRegisterBatchCommand);
    }

    public void regLuaCommand(string command, Action<string, object?> callback) => _commands[command] = callback;

    public void ExecuteLuaCommand(string command, object? args) => _commands.Get(command)?.Invoke(command, args);

    public override void Destroy()
    {
        base.Destroy();
        UnbindAll();
    }
}
