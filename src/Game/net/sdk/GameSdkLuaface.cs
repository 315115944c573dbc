/// <summary>The scripts' interface to the distribution channel. The game doesn't use this.</summary>
public static class GameSdkLuaface
{
    private static GameSdkComponentMgr Bridge => GameSdkComponentMgr.Instance;

    public static void Login(ScriptFunction callback) => Bridge.ChannelLogin(callback);

    public static void Logout() => SdkHelper.ChannelLogout();

    public static void NotifyZone(string jsonStr) => Bridge.NotifyZone(jsonStr);

    public static void CreateRole(string roleId, string roleName) => SdkHelper.CreateRole(new() { roleId = roleId, roleName = roleName });

    public static int GetChannelType() => (int)Bridge.ChannelType;

    public static void AccountUnregister(ScriptFunction callback, string jsonStr) => Bridge.AccountUnregister(callback, jsonStr);

    /// <summary>The channel's testers leave a file.</summary>
    public static bool IsChannelASelfTest() => File.Exists(Folders.Persistent + "/Patch/ChannelASelfTest.txt");

    public static void TrackBuy(ScriptTable table) => Bridge.TrackBuy(table);

    public static void TrackOrder(ScriptTable table) => Bridge.TrackOrder(table);

    public static string? GetDeviceId() => SdkHelper.GetDistinctId();
}
