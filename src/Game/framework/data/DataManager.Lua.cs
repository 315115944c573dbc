using System.Collections;

namespace R;

public partial class DataManager
{
    /// <summary>How many factories <see cref="CreateLuaData"/> hands over, and how many it has: Lua shows the progress.</summary>
    public int luaFactoryDataNumMax;
    public int luaFactoryDataNumLoaded;

    /// <summary>Hands every loaded factory to Lua as "_data", one factory a frame.</summary>
    public void CreateLuaData(Action? afterLoaded)
    {
        var lua = CBus.Instance.luaEnv!;
        var all = lua.NewTable();
        lua.Set("_data", all);
        luaFactoryDataNumMax = _factoryData.Count;
        luaFactoryDataNumLoaded = 0;
        Partner.Manager<CoroutineManager>().StartCoroutine(Steps());

        IEnumerator Steps()
        {
            foreach (var name in _factoryData.Keys.ToArray())
            {
                all.Set(name, Export(CBus.Instance.GetFactory(name, false, false)!));
                luaFactoryDataNumLoaded++;
                yield return null;
            }
            afterLoaded?.Invoke();
        }
    }

    /// <summary>Hands one factory to Lua, in "_dataCache".</summary>
    public void CacheFactory(string factoryName)
    {
        var factory = CBus.Instance.GetFactory(factoryName, false, false)!;
        CBus.Instance.luaEnv!.Get<ScriptTable>("_dataCache")!.Set(factoryName, Export(factory));
    }

    /// <summary>Hands one record to Lua, in "_dataCache" under its id.</summary>
    public void CacheCAToLua(int id, bool isRefresh)
    {
        var factory = CBus.Instance.GetFactory(GetFactoryNameById(id), false, false)!;
        if (factory.GetCA(id, false) is not null)
            CBus.Instance.luaEnv!.Get<ScriptTable>("_dataCache")!.Set(id, factory.GetCA(id, isRefresh)!.GenerateLuaTable(id, isRefresh));
    }

    /// <summary>Clears "_dataCache", so that Lua fetches each record again.</summary>
    public static void ForgetLuaRecords()
    {
        if (CBus.Instance.luaEnv is { } lua)
            lua.Set("_dataCache", lua.NewTable());
    }

    private static ScriptTable Export(FactoryBase factory)
    {
        var table = CBus.Instance.luaEnv!.NewTable();
        foreach (var id in factory.GetFactoryData().dataDic.Keys)
            if (factory.GetCA(id, false) is { } ca)
                table.Set(id, ca.GenerateLuaTable(id, false));
        return table;
    }
}
