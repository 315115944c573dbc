using System.Text;
using Authoring.Build;
using Engine;
using R;

namespace Authoring.Config;

/// <summary>All factories of the game with their record kinds and properties, those from Lua included, on a bus of their own.</summary>
internal sealed class GameFactories : IDisposable
{
    private const string ScriptFolder = "lua";

    /// <summary>Where the scripts lie that add factories, kinds and properties.</summary>
    public const string Registration = "FactoryRegister/";

    private readonly ContentFolder _content;

    /// <param name="dataFolder">Where built data lies, when records are to be loaded.</param>
    /// <param name="dataType">"xml" or "bin".</param>
    public GameFactories(ContentFolder content, string? dataFolder = null, string dataType = "xml")
    {
        _content = content;
        GameSetting.Reset();
        GameSetting.Instance.factoryDataType = dataType;
        if (dataFolder is not null)
            GameSetting.Instance.virtualStreamingAddress = dataFolder;
        LuaEnvironment.Expose(typeof(CBus).Assembly);
        var bus = CBus.Instance;
        bus.luaEnv!.AddLoader(FindScript);
        Data = new DataManager();
        bus.RegManager(nameof(DataManager), Data, Enum_System.OperationType.None);
        foreach (var (name, make, operation) in Registrations.Factories)
            bus.RegFactory(name, make(), operation);
        try
        {
            Data.RegFactoryProperty();
            CheckAdded();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public DataManager Data { get; }

    public IEnumerable<FactoryBase> All => CBus.Instance.GetFactoryDic().Values;

    public FactoryBase? Find(string name) => CBus.Instance.GetFactoryDic().TryGetValue(name, out var factory) ? factory : null;

    public void Dispose()
    {
        CBus.Instance.Destroy();
        GameSetting.Reset();
    }

    // The game accepts whatever scripts register, and fails at records that have nothing to do with it.
    private void CheckAdded()
    {
        foreach (var factory in All)
        {
            if (Data.GetFactoryNameById(Data.GetStartID(factory.alias)) is not "" and var owner && owner != factory.alias)
                throw new FileFault($"{ScriptFolder}/{Registration}FactoryRegister.lua", $"{owner} has the number of {factory.alias}");
            foreach (var kind in factory.ModNames)
                Block.Of(factory, factory.GetMod(kind)!);
        }
    }

    // Content without scripts adds nothing to the factories.
    private byte[]? FindScript(ref string name) =>
        _content.Find($"{ScriptFolder}/{name}.lua")?.Bytes ?? (name.StartsWith(Registration, StringComparison.Ordinal) ? Encoding.UTF8.GetBytes("return true") : null);
}
