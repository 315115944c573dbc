using QV.Core.Load;

namespace Game.Tests.resources;

/// <summary>Loading from small bundles: "ui/icon.asset" with the texts a and b, which needs "shared.asset"; "ui/other.asset" with c.</summary>
public class BundleTests : GameTest
{
    private readonly ResManager _resources;

    public BundleTests()
    {
        Write("ui/icon.asset", "a", "b");
        Write("ui/other.asset", "c");
        Write("shared.asset", "s");
        BundleFile.Write(PathOf("Asset"), [("manifest", "text", "", """{"ui/icon.asset": ["shared.asset"]}"""u8.ToArray())]);
        GameSetting.Instance.isDownloadingFinish = true;
        _resources = new ResManager();
        CBus.Instance.RegManager(nameof(ResManager), _resources, Enum_System.OperationType.None);
    }

    private string PathOf(string bundle) => $"{Home}/Patch/Asset/{bundle}";

    private void Write(string bundle, params string[] texts) =>
        BundleFile.Write(PathOf(bundle), [.. texts.Select(text => (text, "text", "", System.Text.Encoding.UTF8.GetBytes("text " + text)))]);

    private string? Read(string path, string? key = null) => _resources.GetRes<TextAsset>(path, key)?.Text;

    private string Open()
    {
        _resources.resloader!.GCImmediate();
        return string.Join(' ', new[] { "ui/icon.asset", "shared.asset", "ui/other.asset" }.Where(name => Bundle.Get(name) is not null));
    }

    private static void Run(int steps = 5)
    {
        for (; steps > 0; steps--)
        {
            GameLoop.RunFor(Clock.Step);
            OEF.Instance.Update();
        }
    }

    [Fact]
    public void A_sprite_is_sought_on_the_atlases_first_and_only_its_own_is_loaded()
    {
        const string place = "1 0 0 0 0 0.5 0.5";
        BundleFile.Write(PathOf("art.asset"),
        [
            ("artAtlas", "atlas", $"Lamp 0 0 1 1 {place}", Picture.Pack(1, 1, new byte[4])),
            ("artDoorAtlas", "atlas", $"Door 0 0 1 1 {place}", Picture.Pack(1, 1, new byte[4])),
            ("lamp", "sprite", place, Picture.Pack(2, 2, new byte[16])), ("lamp", "piece", "artAtlas", []), ("door", "piece", "artDoorAtlas", []),
            ("moon", "sprite", place, Picture.Pack(3, 3, new byte[36])), ("artMoonAtlas", "atlas", "damaged", []),
        ]);
        int Width(string name) => _resources.GetRes<Sprite>("Art/" + name, name)!.Texture.Width;
        Assert.Equal((3, 1, 1), (Width("Moon"), Width("Lamp"), Width("Door")));
        Assert.Empty(Logged);
    }

    [Fact]
    public void What_somebody_holds_stays_with_all_that_it_needs()
    {
        Assert.Equal(("text a", "text a", "text c"), (Read("UI/Icon/a"), Read("UI\\icon/A"), Read("ui/other/c", "#once")));
        Read("ui/other/c", "#once");
        Assert.Equal("ui/icon.asset shared.asset ui/other.asset", Open());
        _resources.UnloadRes("ui/other/c", false, "#once");
        _resources.UnloadRes("ui/icon/a", false, "UI/Icon/a");
        Assert.Equal("ui/icon.asset shared.asset", Open());
        _resources.UnloadRes("ui/icon/a", false, "UI\\icon/A");
        Assert.Equal("", Open());
        Assert.Equal("text a", Read("UI/Icon/a"));
    }

    [Fact]
    public void Each_load_by_text_counts_and_objects_hold_once()
    {
        Read("ui/icon/a", "key");
        Read("ui/icon/b", "key");
        _resources.GetRes<TextAsset>("ui/other/c", _resources);
        _resources.GetRes<TextAsset>("ui/other/c", _resources);
        _resources.UnloadRes("ui/icon/a", false, "key");
        _resources.UnloadRes("ui/other/c", false, _resources);
        Assert.Equal("ui/icon.asset shared.asset", Open());
        _resources.ReleaseGCKey("key");
        Assert.Equal("", Open());
    }

    [Fact]
    public void A_localised_resource_is_held_by_its_plain_path()
    {
        const string localised = "translate/en/ui/other.asset";
        Write(localised, "c");
        var languages = new TranslateManager();
        CBus.Instance.RegManager(nameof(TranslateManager), languages, Enum_System.OperationType.None);
        languages.SetLanguage(new(new() { id = 1, resList = [new() { path = "ui/other/c" }], factory = new TranslateFactory() }), "en");
        _resources.GetRes<TextAsset>("ui/other/c", useDefaultGCKey: false);
        _resources.AssignGCKeyByAssetUrl("ui/other/c", ResManager.ResType.Other, _resources);
        Assert.Equal(("", true), (Open(), Bundle.Get(localised) is not null));
        _resources.ReleaseGCKey(_resources, ResManager.ResType.Other, "ui/other/c");
        Assert.Equal(("", false), (Open(), Bundle.Get(localised) is not null));
        _resources.GetRes<TextAsset>("ui/other/c");
        Assert.Equal(("", true), (Open(), Bundle.Get(localised) is not null));
        _resources.UnloadRes("ui/other/c", false, "ui/other/c");
        Assert.Equal(("", false), (Open(), Bundle.Get(localised) is not null));
    }

    [Fact]
    public void White_lists_outlast_scenes_and_each_other()
    {
        var loader = _resources.resloader!;
        loader.SetWhiteList(["ui/icon.asset"]);
        loader.SetWorldWhiteList(["ui/other.asset"]);
        Read("ui/icon/a");
        Read("ui/other/c");
        _resources.UnloadScene(null, null);
        Assert.Equal("ui/icon.asset shared.asset ui/other.asset", Open());
        loader.ClearWhiteList();
        Assert.Equal("ui/other.asset", Open());
        loader.BatchRelease(true, false, null);
        Assert.Equal("", Open());
    }

    [Fact]
    public void What_is_missing_or_damaged_gives_none_one_line_and_no_holder()
    {
        File.WriteAllText(PathOf("ui/torn.asset"), "torn");
        var answers = new List<object?>();
        for (var round = 0; round < 2; round++)
        {
            Assert.Null(Read("ui/icon/z"));
            Assert.Null(Read("ui/torn/z"));
            Assert.Null(Read("gone/z"));
            _resources.GetResAsync<TextAsset>("ui/other/y", false, answers.Add);
            Run();
        }
        Assert.Equal([null, null], answers);
        Assert.Equal("", Open());
        GameLoop.RunFor(Clock.Step);
        Assert.Equal(4, Logged.Count);
        // As soon as the file is there it can be loaded.
        Write("gone.asset", "z");
        Assert.Equal("text z", Read("gone/z"));
        _resources.GetResAsync<TextAsset>("late/z", false, answers.Add);
        Run();
        Write("late.asset", "z");
        _resources.GetResAsync<TextAsset>("late/z", false, answers.Add);
        Run();
        Assert.Equal([null, "text z"], answers[2..].Select(static answer => (answer as TextAsset)?.Text));
    }

    [Fact]
    public void A_load_that_fails_takes_only_its_own_holding_along()
    {
        var owner = new LoadingManager();
        var answers = new List<object?>();
        void Ask(string path, object key) => _resources.GetResAsync<TextAsset>(path, false, answers.Add, key);
        foreach (var key in new object[] { "#once", owner, "counted" })
        {
            Ask("ui/icon/a", key);
            Ask("ui/icon/none", key);
            Ask("ui/other/none", key);
            Ask("gone/none", key);
            Run(8);
            Assert.Equal("ui/icon.asset shared.asset", Open());
            _resources.UnloadRes("ui/icon/a", false, null as string);
            _resources.UnloadResByType("ui/icon/a", ResManager.ResType.Other, key);
            Assert.Equal("", Open());

            // What was released and requested again in the meantime is another holding.
            Ask("ui/other/none", key);
            _resources.ReleaseGCKey(key);
            Ask("ui/other/c", key);
            Run(8);
            Assert.Equal("ui/other.asset", Open());
            _resources.ReleaseGCKey(key);
        }
        Assert.Equal(6, answers.Count(answer => answer is not null));
        Assert.Equal(18, answers.Count);

        // A callback that requests the asset again gets an answer each time, in a later step.
        var tries = 0;
        void Again(object? none)
        {
            if (++tries < 3)
                _resources.GetResAsync<TextAsset>("gone/none", false, Again);
        }
        Again(null);
        Assert.Equal(1, tries);
        Run();
        Assert.Equal(3, tries);
    }

    [Fact]
    public void Requests_in_steps_share_one_opening_and_hurry_when_somebody_asks()
    {
        var answers = new List<string?>();
        void Answer(object? asset) => answers.Add((asset as TextAsset)?.Text);
        _resources.GetResAsync<TextAsset>("UI/Icon/a", false, Answer);
        _resources.GetResAsync<TextAsset>("ui/icon/b", false, Answer);
        Assert.Null(Bundle.Get("ui/icon.asset"));
        Assert.Equal("text a", Read("ui/icon/a", "#now"));
        Assert.Empty(answers);
        Run();
        Assert.Equal(["text a", "text b"], answers);

        _resources.GetResAsync<TextAsset>("ui/other/c", false, Answer);
        OEF.Instance.Update();
        Assert.Equal("text c", Read("ui/other/c", "#now"));
        Run();
        Assert.Equal("text c", answers[^1]);
    }

    [Fact]
    public void A_cancelled_load_is_forgotten()
    {
        var answers = new List<object?>();
        _resources.GetResAsync<TextAsset>("ui/icon/a", false, answers.Add);
        _resources.BatchUnload(true, true, null);
        _resources.GetResAsync<TextAsset>("ui/other/c", false, answers.Add);
        OEF.Instance.Update();
        _resources.BatchUnload(true, true, null);
        Run();
        _resources.GetResAsync<TextAsset>("ui/other/c", false, answers.Add);
        OEF.Instance.Update();
        // The file is open, but the loader doesn't know it yet.
        GameLoop.RunFor(Clock.Step);
        _resources.BatchUnload(true, true, null);
        Assert.Empty(answers);
        Assert.Equal("", Open());
        Assert.Equal("text c", Read("ui/other/c"));
    }

    [Theory]
    [InlineData("ui/battle\nui/battle/card", "ui/battle/card/a", "ui/battle/card.asset")]
    [InlineData("UI\\Battle\r\n\r\n// all else\nui/battle/card", "ui/battle/b", "ui/battle.asset")]
    [InlineData("effect/*", "effect/fire/smoke/a", "effect/fire")]
    [InlineData("effect/*", "effect/a", "effect.asset")]
    [InlineData("effect/*/*", "effect/fire/smoke/big/a", "effect/fire/smoke.asset")]
    [InlineData("effect/*/*", "effect/fire/a", "effect/fire.asset")]
    [InlineData("ui/icon/*.png recursive", "ui/icon/sub/a", "ui/icon/sub/a.asset")]
    [InlineData("ui/panel/*.prefab recursive", "ui/panel/x", "ui/panel.asset")]
    [InlineData("ui/panel/*.prefab recursive", "ui/panel/x", "ui/panel/x.asset", ResManager.ResType.Template)]
    [InlineData("x*.png\nui/icon", "ui/icon/a", "ui/icon.asset")]
    [InlineData("", "ui/common/card/card", "ui/common/card/card.asset", ResManager.ResType.Template)]
    [InlineData("", "battle/unit/a", "battle/unit.asset", ResManager.ResType.Template)]
    [InlineData("", "ui/icon/a", "ui/icon.asset")]
    [InlineData("", "Scenes/Main", "scenes/main.scene.asset", ResManager.ResType.Scene)]
    [InlineData("ui/*", "Any text", "Any text", ResManager.ResType.Bundle)]
    public void The_strategy_says_which_bundle_a_path_lies_in(string strategy, string path, string bundle, ResManager.ResType type = ResManager.ResType.Other) =>
        Assert.Equal(bundle, ResLoaderBundle.BundleName(path, type, new PackingStrategy(strategy)));

    [Theory]
    [InlineData(typeof(Template), "ui/bag/bag", @"Assets\GameRes\Res\ui\bag\bag.prefab")]
    [InlineData(typeof(Template), "models/train.fbx", @"Assets\GameRes\Res\models\train.fbx")]
    [InlineData(typeof(Sprite), "icons/lamp", @"Assets\GameRes\Res\icons\lamp.png")]
    [InlineData(typeof(Bundle), "ui/bag", @"Assets\GameRes\Res\ui\bag")]
    public void A_tool_finds_the_file_of_each_resource(Type type, string path, string file) => Assert.Equal(file, ResLoaderEditor.GetFinalPath(path, type));
}
