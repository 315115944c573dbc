using QV.Core.Common;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.IO.Protocol;
using QV.Core.Serializable.Attribute;
using QV.Core.Serializable.Protocol.Data;
using QV.Core.Settings;
using QV.Core.Settings.Data;
using QV.Core.Utils;

namespace QV.Core.Tests;

public class SettingsTests : CoreTest
{
    private sealed class Shipped(Dictionary<string, string> texts) : IBuiltInResources
    {
        public TAsset? Load<TAsset>(string path) where TAsset : class =>
            texts.TryGetValue(path, out var text) && typeof(TAsset) == typeof(GameSettings) ? UtilsSAssets.ReadAsset<GameSettings>(text) as TAsset : null;

        public string? LoadText(string path) => texts.GetValueOrDefault(path);
    }

    private static ServerSettingsData Server(string id, bool connected = false) =>
        new() { serverId = id, address = "host", port = 1, loginPort = 2, connected = connected };

    [Fact]
    public void Shipped_settings_are_loaded_once_and_keep_their_check_code()
    {
        Assert.Null(GameSettings.Instance);
        UtilsSAssets.BuiltInResources = new Shipped(new() { ["SAssets/GameSettings"] = "{" });
        Assert.Null(GameSettings.Instance);
        const string text = """{ "checkCode": "A1", "body": { "encryption": true, "servers": { "list": [{ "serverId": "a", "address": "host" }] } } }""";
        UtilsSAssets.BuiltInResources = new Shipped(new() { ["SAssets/GameSettings"] = text });
        Assert.True(GameSettings.Instance!.Encryption);
        Assert.Same(GameSettings.Instance, GameSettings.Instance);
        Assert.Equal("A1", GameSettings.Instance.CheckCode);
        Assert.Equal("host", GameSettings.Instance.Body.Servers.List[0].Address);
        UtilsSAssets.BuiltInResources = null;
        GameSettings.Instance.Unload();
        Assert.Null(GameSettings.Instance);
    }

    [Fact]
    public void Settings_are_restored_from_every_data_file()
    {
        var before = Environment.CurrentDirectory;
        Environment.CurrentDirectory = Place("");
        UtilsTime.Clock = new FixedClock(DateTimeOffset.UtcNow, TimeSpan.Zero);
        try
        {
            var asset = new GameSettings();
            asset.Body.gameName = "Lamp";
            asset.ExportAll();
            var folder = Place("Assets/Resources/SAssets/Data");
            Assert.True(SpinWait.SpinUntil(() => Directory.GetFiles(folder).Count(file => !file.EndsWith(".new")) == 6, 10_000));
            ((FixedClock)UtilsTime.Clock).Now += TimeSpan.FromSeconds(1);
            Action[] imports = [asset.ImportJson, asset.ImportJsonAes, asset.ImportJsonDes, asset.ImportTokenHs256, asset.ImportTokenHs384, asset.ImportTokenHs512];
            foreach (var import in imports)
            {
                asset.Clear();
                Assert.Null(asset.Body.GameName);
                import();
                Assert.Equal("Lamp", asset.Body.GameName);
            }
            asset.ClearJson(false);
            Assert.Equal(5, Directory.GetFiles(folder).Length);
            asset.Import(0);
            asset.Import((int)SAssetOperateOptions.ImportBinary);
            Assert.Equal("[GameSettings] Import():Unknown Operation Options:0", Lines[^1].Text.Split("] ", 3)[2].Replace("</color>", ""));
            Assert.DoesNotContain(asset.CheckCode!, AllLines);
        }
        finally
        {
            Environment.CurrentDirectory = before;
        }
    }

    [Fact]
    public void Only_one_server_is_connected()
    {
        var servers = ServersSettingsData.Create();
        Assert.False(servers.SwitchServer("a"));
        servers.AddElements([Server("a", true), Server("b"), new() { serverId = "broken", connected = true }]);
        Assert.True(servers.SwitchServer("b"));
        Assert.Equal("b", servers.CurServer!.ServerId);
        Assert.False(servers.SwitchServer("broken"));
        Assert.Null(servers.CurServer);
        Assert.Equal(Server("a", true), Server("a"));
    }

    [Fact]
    public void Platform_and_retries_are_kept_when_settings_are_applied()
    {
        var data = new GameSettingsData();
        var other = new GameSettingsData { platform = PlatformType.IOS, gameName = "x", download = new() { url = "u", retry = 9, buffer = 1024 } };
        Assert.True(data.ApplyData(other, false));
        Assert.Equal((PlatformType.Android, "x", "u", 3, 1024), (data.Platform, data.GameName, data.Download.Url, data.Download.Retry, data.Download.Buffer));
    }

    [Fact]
    public void Scenes_are_saved_by_name()
    {
        var settings = new SceneRenderSettings();
        var main = new SceneRenderSettingsData { sceneName = "Main" };
        Assert.True(settings.SaveSettings(main));
        Assert.True(settings.SaveSettings(new() { sceneName = "Battle", Fog = true }));
        Assert.False(settings.SaveSettings(new()));
        Assert.True(settings.SaveSettings(new() { sceneName = "Main", AmbientIntensity = 0.5f, haloStrength = 2 }));
        Assert.Equal(["Battle", "Main"], settings.List.Select(scene => scene.SceneName!));
        Assert.Equal((0.5f, 2f), (main.AmbientSettings.Intensity, main.HaloStrength));
        Assert.Null(settings.GetSettings("main"));
        var again = UtilsJson<SceneRenderSettingsList>.ConvertFromJsonString(settings.Body.ToString());
        Assert.True(again!.GetSettings("Battle")!.Fog);
        again.GetSettings("Battle")!.Fog = false;
        Assert.True(settings.Body.ApplyData(again, false));
        Assert.False(settings.GetSettings("Battle")!.Fog);
        Assert.False(settings.Body.ApplyData(null, false));
    }

    [Fact]
    public void Attributes_derive_their_flags_from_the_options()
    {
        Assert.True(new CheckCodeAttribute("", GUIOperateOptions.Removable).Editable);
        Assert.False(new DateTimeAttribute("", options: GUIOperateOptions.Editable).Editable);
        Assert.False(new SVersionAttribute("", GUIOperateOptions.ReadOnly | GUIOperateOptions.Expandable).Expandable);
        Assert.True(new ListViewAttribute("", "", GUIOperateOptions.Pageable).Pageable);
    }
}
