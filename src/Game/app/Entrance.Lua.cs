public partial class Entrance
{
    private void StartLua(LuaEnvironment lua)
    {
        lua.AddLoader(FindScript);
        var data = Partner.Manager<DataManager>();
        data.RegFactoryProperty();
        if (lua.Run("return require('Main')") is not [{ } result, ..] || result.ToString() != "1")
            throw new InvalidDataException(
                "Entrance::LUA虚拟机启动失败，需要检查路径和Main脚本是否存在，\n请检查如下信息是否正确\n" +
                $"GameSetting.luaFileAddress = {_gameSetting.luaFileAddress}\nGameSetting.luaPatchAddress = {_gameSetting.luaPatchAddress}");
        data.CreateDefaultConfig(true);
        data.LoadLanguage();
        Partner.ManagerOrNone<TranslateManager>()?.LoadTranslateList();
        lua.Run("AdministrationsAddictionFeature = false");
        Partner.Manager<LuaManager>().InitLuaDelegate();
    }

    internal static string ScriptFolder => Path.GetFullPath(GameSetting.Instance.isDownloadingFinish ? GameSetting.Instance.luaPatchAddress : GameSetting.Instance.luaFileAddress);

    internal static byte[]? FindScript(ref string name) => ReadScript(ScriptFolder, name);

    /// <summary>Reads a script by its module's name; a name that leads out of the scripts' folder finds nothing.</summary>
    internal static byte[]? ReadScript(string folder, string name)
    {
        var path = Path.GetFullPath(Path.Combine(folder, name + ".lua"));
        return path.StartsWith(folder, StringComparison.Ordinal) ? FileTool.Read(path) : null;
    }
}
