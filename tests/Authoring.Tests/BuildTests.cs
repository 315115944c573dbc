using System.Diagnostics;
using Authoring.Build;
using Authoring.Check;
using Authoring.Config;
using Authoring.Publish;
using Engine;
using QV.Core.Settings;
using QV.Core.Utils;

namespace Authoring.Tests;

public sealed class BuildTests : IDisposable
{
    private const string Square = """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 10"><rect width="20" height="10" fill="#ff0000"/></svg>""";

    private readonly string _folder = Directory.CreateTempSubdirectory("content").FullName;

    public BuildTests()
    {
        GameLoop.Reset();
        Write("art/ui/lamp.svg", Square);
        Write("art/ui/door.svg", Square);
        Write("art/scene/far.svg", Square);
        Write("art/pictures.txt", "ui/* border 1 2 3 4\nscene/* once\n");
        Write("packingStrategy.txt", "scene/*.svg recursive\n");
        Write("templates/UI/Post.xml", """<Use template="UI/Row" />""");
        Write("templates/UI/Row.xml", """<Object><AudioSource mixer="Sound/Mix" /></Object>""");
        Write("templates/Sound/Mix.mixer", """{"groups": []}""");
        Write("templates/Glow/Lamp.mat", "shader Glow\n_Mask ui/lamp\n");
    }

    public void Dispose()
    {
        Bundle.UnloadAll();
        GameLoop.Reset();
        Directory.Delete(_folder, recursive: true);
    }

    private void Write(string name, string text)
    {
        var path = Path.Combine(_folder, "content", name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    /// <summary>The options with which a command uses this test's content.</summary>
    private string[] Options => ["--content", Path.Combine(_folder, "content"), "--out", Path.Combine(_folder, "out")];

    private ContentBuild Build(string output = "out", string? key = null)
    {
        var build = new ContentBuild(Path.Combine(_folder, "content"), Path.Combine(_folder, output)) { BundleKey = key };
        build.Run();
        ConfigBuild.Run(build);
        return build;
    }

    /// <summary>Builds in a process of its own, with another value for a variable of its environment.</summary>
    private void BuildElsewhere(string variable, string value)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "bundles.dll"), .. Options]);
        start.Environment[variable] = value;
        using var process = Process.Start(start)!;
        process.WaitForExit();
    }

    private Bundle Open(string name) => Bundle.Open(Path.Combine(_folder, "out/Asset", name), name)!;

    [Fact]
    public void Everything_lies_where_the_game_looks_for_it()
    {
        Write("art/ui/.backup/lamp.svg", "<svg");
        var build = Build();
        Assert.Empty(build.Faults.All);
        Assert.Equal(["glow.asset", "scene/far.asset", "sound.asset", "ui.asset", "ui/post.asset", "ui/row.asset"], build.Bundles);
        var lamp = Open("ui.asset").Load<SpriteAtlas>("uiAtlas")!.Get("Lamp")!;
        Assert.Equal((new Vector2(20, 10), new Vector4(1, 4, 3, 2)), (lamp.Size, lamp.Border));
        Assert.Same(lamp, Open("ui.asset").Load<Sprite>("lamp"));
        Assert.Equal([255, 0, 0, 255], Open("scene/far.asset").Load<Texture>("far")!.Pixels[..4].ToArray());
        Assert.Same(lamp.Texture, Open("glow.asset").Load<Material>("lamp.mat")!.Values.GetTexture("_Mask"));
        Assert.NotNull(Open("ui/post.asset").Load<Template>("post")!.Instantiate().Get<AudioSource>()!.Mixer);
        Assert.Contains("""  "ui/post.asset":["sound.asset","ui/row.asset"]  """.Trim(), Open("Asset").Load<TextAsset>("manifest")!.Text);
        CheckCommand.LoadAll(build);
        Assert.Empty(build.Faults.All);
    }

    [Fact]
    public void Pictures_drawn_at_an_eighth_of_their_size_show_nothing_of_their_neighbours()
    {
        string[] colours = ["#ff0000", "#00ff00", "#0000ff", "#ffffff"];
        for (var index = 0; index < 20; index++)
            Write($"art/page/part{index}.svg", $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {5 + index * 7 % 40} {3 + index * 11 % 50}"><rect width="60" height="60" fill="{colours[index % 4]}"/></svg>""");
        Build();
        var page = Open("page.asset").Load<SpriteAtlas>("pageAtlas")!;
        var level = page.Texture.MipLevels;
        for (var size = 2; size <= 8; size *= 2)
        {
            var (width, height) = (page.Texture.Width / size, page.Texture.Height / size);
            for (var index = 0; index < 20; index++)
            {
                var area = page.Get($"part{index}")!.Area;
                // The linear filter mixes a point with the pixels whose centres lie less than a pixel away.
                for (var y = (int)MathF.Floor(area.y / size - 0.5f); y < area.Top / size + 0.5f; y++)
                    for (var x = (int)MathF.Floor(area.x / size - 0.5f); x < area.Right / size + 0.5f; x++)
                        Assert.Equal(colours[index % 4], "#" + Convert.ToHexStringLower(level.Slice((y * width + x) * 4, 3)));
            }
            level = level[(width * height * 4)..];
        }
    }

    [Fact]
    public void Each_code_for_texts_has_its_own_picture()
    {
        string[] colours = ["ff0000", "00ff00", "0000ff"];
        foreach (var colour in colours)
            Write($"art/text/{colour}.svg", $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><rect width="32" height="32" fill="#{colour}"/></svg>""");
        Build();
        var sheet = Open("texticon.asset").Load<Sprite>("icons")!.Texture;
        var rows = Open("texticon/data.asset").Load<TextAsset>("icon_data")!.Text.Split('\n')[1..].Select(static row => row.Split('\t')).ToArray();
        Assert.Equal(colours.Length, rows.Length);
        foreach (var row in rows)
        {
            var (x, y) = ((int)(float.Parse(row[2]) * sheet.Width), (int)(float.Parse(row[3]) * sheet.Height));
            Assert.Equal(row[1], Convert.ToHexStringLower(sheet.Pixels.Slice((y * sheet.Width + x) * 4, 3)));
        }
    }

    [Fact]
    public void Only_what_has_changed_is_made_again()
    {
        Assert.Equal(6, Build().Made);
        Assert.Equal(0, Build().Made);
        Write("art/ui/door.svg", Square.Replace("#ff0000", "#00ff00"));
        Assert.Equal(1, Build().Made);
        Write("art/pictures.txt", "ui/* border 1 2 3 4\nui/lamp border 2 2 2 2\nscene/* once\n");
        Assert.Equal(1, Build().Made);
        Write("templates/UI/Row.xml", """<Object><AudioSource mixer="Sound/Mix" /><Image sprite="scene/near" /></Object>""");
        Assert.Equal(1, Build().Made);
        // A picture that others wait for changes them too.
        Write("art/scene/near.svg", Square);
        Assert.Equal(2, Build().Made);
        File.Delete(Path.Combine(_folder, "content/templates/UI/Post.xml"));
        var build = Build();
        Assert.DoesNotContain("ui/post.asset", build.Bundles);
        Assert.False(File.Exists(build.PathOf("ui/post.asset")));
        Write("art/pictures.txt", "ui/* border 1 2 3 4 size 9 9\nui/lamp border 2 2 2 2\nscene/* once\n");
        Assert.NotEmpty(Build().Faults.All);
    }

    [Fact]
    public void After_an_interrupted_build_everything_is_made_again()
    {
        var (built, obstacle) = (Path.Combine(_folder, "out/built"), Path.Combine(_folder, "out/Asset/ui/row.asset.new"));
        Build();
        File.WriteAllText(built, "");
        Assert.Equal(0, Build().Made);
        Assert.True(File.Exists(built));
        Directory.CreateDirectory(obstacle);
        Assert.ThrowsAny<Exception>(() => Build(key: "sixteen letters!"));
        Assert.False(File.Exists(built));
        Directory.Delete(obstacle);
        Assert.Equal(6, Build().Made);
    }

    [Fact]
    public void Locked_bundles_open_with_their_key_and_the_settings_say_so()
    {
        const string key = "sixteen letters!";
        Write("resources/SAssets/GameSettings.json", """{ "body": { "gameName": "Lanternline", "encryption": false } }""");
        Write("lua/FactoryRegister/FactoryRegister.lua", "");
        Write("lua/FactoryRegister/PropertyRegister.lua", "");
        var settings = Path.Combine(_folder, "out/Resources/SAssets/GameSettings.json");
        Build();
        Assert.False(UtilsSAssets.ReadAsset<GameSettings>(File.ReadAllText(settings))!.Encryption);
        var build = Build(key: key);
        Assert.Empty(build.Faults.All);
        Assert.Equal(6, build.Made);
        Assert.True(UtilsSAssets.ReadAsset<GameSettings>(File.ReadAllText(settings))!.Encryption);
        Assert.Null(Bundle.Open(build.PathOf("ui.asset"), "ui.asset"));
        Assert.NotNull(Bundle.Open(build.PathOf("ui.asset"), "ui.asset", key)!.Load<Sprite>("lamp"));
    }

    [Theory, InlineData(null), InlineData("sixteen letters!")]
    public void The_same_files_give_the_same_bundles(string? key)
    {
        var (first, second) = (Build("one", key), Build("two", key));
        foreach (var name in first.Bundles.Append("Asset"))
            Assert.Equal(File.ReadAllBytes(first.PathOf(name)), File.ReadAllBytes(second.PathOf(name)));
    }

    [Fact]
    public void Letters_in_drawings_need_no_font_of_the_system()
    {
        Write("art/ui/sign.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 20"><text x="2" y="16" font-family="Noto Sans" font-weight="bold" font-size="16">Quay</text></svg>""");
        var fonts = Path.Combine(_folder, "fonts.conf");
        File.WriteAllText(fonts, "<fontconfig />");
        BuildElsewhere("FONTCONFIG_FILE", fonts);
        Assert.Equal(File.ReadAllBytes(Path.Combine(_folder, "out/Asset/ui.asset")), File.ReadAllBytes(Build("other").PathOf("ui.asset")));
    }

    [Fact]
    public void What_was_built_in_another_country_is_current()
    {
        BuildElsewhere("LC_ALL", "de_DE.UTF-8");
        Assert.Equal(0, Build().Made);
    }

    [Fact]
    public void A_broken_file_leaves_the_last_good_bundle()
    {
        var good = File.ReadAllBytes(Build().PathOf("ui.asset"));
        Write("art/ui/lamp.svg", "<svg");
        Write("templates/note.txt", "in no folder");
        for (var run = 0; run < 2; run++)
        {
            var build = Build();
            Assert.Equal(2, build.Faults.All.Count);
            Assert.Equal(good, File.ReadAllBytes(build.PathOf("ui.asset")));
        }
        Write("art/ui/lamp.svg", Square.Replace("#ff0000", "#0000ff"));
        Assert.Equal(1, Build().Made);
    }

    [Fact]
    public void Faults_of_the_last_good_bundle_are_no_longer_told()
    {
        Write("templates/UI/Row.xml", "<Object><AudioSource loudness=\"1\" /></Object>");
        Build();
        Write("templates/UI/Row.xml", "<Object>");
        var build = Build();
        CheckCommand.LoadAll(build);
        Assert.DoesNotContain("loudness", Assert.Single(build.Faults.All));
    }

    [Fact]
    public void The_games_own_content_has_no_fault_and_can_be_published()
    {
        // Takes over what ./test has just built. Other tests use that folder, so nothing may change there.
        var (built, own) = (BundleCommand.FolderOf([], "out"), Path.Combine(_folder, "game"));
        foreach (var file in Directory.GetFiles(Path.Combine(built, "Asset"), "*", SearchOption.AllDirectories).Append(Path.Combine(built, "bundles.json")))
        {
            var copy = Path.Combine(own, Path.GetRelativePath(built, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        string[] options = ["--out", own];
        var build = BundleCommand.FromArguments(options);
        build.Run();
        // What the first program of a version offers stays known.
        var names = Publication.NamesOf(_folder, Version.Parse(Platform.Version));
        Directory.CreateDirectory(Path.GetDirectoryName(names)!);
        ProgramNames.Write(names);
        File.AppendAllText(names, "First program\n");
        var (faults, errors) = (new StringWriter(), Console.Error);
        Console.SetError(faults);
        var result = PublishCommands.Publish([Platform.Version, _folder, "http://updates.example/", .. options]);
        Console.SetError(errors);
        Assert.Equal(("", 0), (faults.ToString(), result));
        Assert.EndsWith("First program\n", File.ReadAllText(names));
        var music = Bundle.Open(build.PathOf("sound/music/title.asset"), "sound/music/title.asset", build.BundleKey)!.Load<Template>("title")!.Instantiate().Get<AudioSource>()!;
        Assert.Equal((0.3f, 0.9f), (music.FadeIn, music.FadeOut));

        // The records that an author reads first could stand beside them.
        var readme = build.Content.Find("README.md")!.Text;
        var buffs = readme[readme.IndexOf("<BuffFactory ")..(readme.LastIndexOf("</BuffFactory>") + "</BuffFactory>".Length)];
        var example = readme[readme.IndexOf("<config>")..readme.IndexOf("</config>")] + buffs + "</config>";
        var config = build.Content.In("config").Concat(build.Content.In("lua")).Concat(build.Content.In("resources")).Append(new("config/example.xml", System.Text.Encoding.UTF8.GetBytes(example)));
        new ConfigBuild(new(config), Path.Combine(_folder, "example"), build.Faults).Run();
        Assert.Empty(build.Faults.All);
        Assert.Contains("第二根灯芯", File.ReadAllText(Path.Combine(_folder, "example/Config/CardFactory.xml")));
    }

    [Fact]
    public void Every_fault_of_a_run_is_named()
    {
        Write("art/icons/big.svg", Square);
        Write("art/icons/wide.svg", "\n" + Square);
        Write("art/cards/torn.svg", "<svg");
        Write("art/foes/two words.svg", Square);
        Write("art/pictures.txt", "icons/* size 96 96\nui/gone border 1 1 1 1\nui/lamp glitter\n");
        Write("art/skeletons/mote.json", """
            {"bones": [{"name": "zero"}],
            "parts": {"wing": {"file": "foes/mote.svg", "pivot": [0, 0]}}}
            """);
        // No program will ever have a component of this name, whatever it calls its own.
        Write("templates/UI/Row.xml", "<Object>\n<No.Such-Component />\n<AudioSource loudness=\"1\" /></Object>");
        Write("templates/UI/Sign.xml", """
            <Object>
              <UITxt _txtId="Sign/Nowhere" />
              <UIBtn soundId="nothing" />
            </Object>
            """);
        Write("templates/Reeds/Bend.json", """{ "states": { "bend": {} } }""");
        Write("templates/Sedge/Sway.json", "{ \"states\": {\n  \"sway\" } }");
        Write("templates/UI/Twin.txt", "one");
        Write("templates/UI/twin.md", "two");
        Write("templates/Glow/Odd.mat", "shader Glow\nqueue last\n");
        Write("video/lost.txt", "rate 10\nshow scene/gone 1 0 0 100\n");
        Write("sound/levels.txt", "\neffects/silence Effects 0");
        Write("sound/effects/click.ogg", "no sound");
        var build = Build();
        CheckCommand.LoadAll(build);
        Assert.Collection(build.Faults.All, [.. new[]
        {
            "art/cards/torn.svg, line 1: ",
            "art/foes/two words.svg: the name of a picture can't have a space",
            "art/icons/big.svg, line 1: it is 20 × 10 and should be 96 × 96",
            "art/icons/wide.svg, line 2: it is 20 × 10 and should be 96 × 96",
            "art/pictures.txt, line 2: there is no picture 'ui/gone'",
            "art/pictures.txt, line 3: there is no setting 'glitter'",
            "art/skeletons/mote.json, line 2, part 'wing': there is no 'art/foes/mote.svg'",
            "sound/effects/click.ogg: ",
            "sound/levels.txt, line 2: there is no sound 'effects/silence'",
            "sound/levels.txt: 'effects/click' has no level",
            "templates/Glow/Odd.mat, line 2, queue: ",
            "templates/Reeds/Bend.json: animation, state 'bend': there is no 'length'",
            "templates/Sedge/Sway.json, line 2: it is damaged",
            "templates/UI/Row.xml, line 2, Object/No.Such-Component: there is no component 'No.Such-Component'",
            "templates/UI/Row.xml, line 3, Object/AudioSource/loudness: AudioSource has no setting 'loudness', only ",
            "templates/UI/Sign.xml, line 2: there is no text 'Sign/Nowhere'",
            "templates/UI/Sign.xml, line 3: there is no sound 'nothing'",
            "templates/UI/Twin.txt and templates/UI/twin.md: bundle 'ui.asset' has two assets 'twin'",
            "video/lost.txt, line 2: there is no drawing 'scene/gone'",
        }.Select(expected => (Action<string>)(fault => Assert.StartsWith(expected, fault)))]);
    }

    [Fact]
    public void The_check_follows_what_records_templates_and_scripts_name()
    {
        Write("config/rules.xml", """
            <config><ConfigFactory id="99900008" idCN="战斗" mod="战斗配置" cardTypeRedPath="ui/lamp" hpBarPrefab="UI/Row" upArrow="ui/gone">
              <cardUseStartSoundList><row soundId="0" /></cardUseStartSoundList>
            </ConfigFactory></config>
            """);
        Write("templates/UI/Sign.xml", """<Object name="Sign"><LuaBehaviour /><Label text="灯" /><Object><UIImg resPath="ui/moon" /></Object></Object>""");
        Write("templates/Glow/Lost.mat", "shader Glwo\n_Mask ui/lost\n_Width 2");
        Write("scenes/Hall.xml", """<Object><Object name="Lamp"><UIImg resPath="ui/sun" /></Object></Object>""");
        Write("lua/UISign/UISignView.lua", "return {} -- nothing yet");
        Write("templates/UI/Desk.xml", """<Object name="Desk"><LuaBehaviour isCloseOtherPanel="false" /><Object name="Btn_Ring"><UIBtn /></Object><Object name="Txt_Titel"><UITxt /></Object><Object name="Group_Top"><UIGroup /><Object name="Prefab_Things"><UITemplate useLuaTable="true" /></Object></Object></Object>""");
        Write("lua/UIDesk/UIDeskView.lua", "return {}");
        Write("lua/UIDesk/UIDeskLuaBehaviour.lua", "return { {}, nil, { Desk_Btn_Ring_Click = print, Desk_Btn_Rung_Click = print, Group_Top_Prefab_Btn003_Click = print } }");
        Write("lua/Main.lua", "PlayerData = { GetPid = function() return 'ui/' .. 'x' end }\nlocal pictures = { 'ui/door', \"UI/Lost\", 'Some/Text' }\nlocal function Ask() return Text('UI/Lamp') .. Text('UI/' .. 'x') end\nlocal function Slip() return PlayerData.GetPdi(PlayerDta) end");
        Write("lua/Shared.lua", "function Text() end function Other() end function FindRecord() end function Records() end function PlaySound() end\nfunction PlayerData.Enter() end");
        Write("lua/Torn.lua", "local = 1");
        Write("lua/Calls.lua", "local calls = { PlayerData = { GetPid = print } }\nPlayerData.GetPID = print");
        Write("lua/Panels.lua", """
            local bus, other = CS.CBus.Instance, Other()
            function Panels() return Manager "UIManager" end
            local function Rooms() return CS.CBus.Instance:GetManager("HomeManager") end
            local setting = CS.GameSetting.Instance
            Panels():Open("a") Panels():Opne("a") -- CS.Nothing
            if Rooms().homeTran then Rooms():Dance() end
            setting.processSpeed = CS.Engine.Vector2(1, 2).w
            CS.Plume.TrainState.Stop = CS.Plume.TrainState.Halt or CS.Plumes.Train
            bus:SetText() Manager("DataManager").sceneConfig:SetText()
            bus.list.last:SetTxt("a")
            """);
        Write("lua/Manager.lua", "function Manager(name) return CS.CBus.Instance:GetManager(name, false) end\nfunction PlayerData.Enter() end");
        Write("config/people.xml", """<HomeCharacterFactory id="70000001" idCN="灯" mod="角色" aiTree="crew:day" trainmanTree="crew:night" />""");
        Write("config/chapter.xml", """
            <config>
              <ChapterFactory id="20200001" idCN="线" mod="基础章节">
                <pathList><row start="1" finish="2" /></pathList>
                <stageInfoList><row index="1" /><row index="2" /></stageInfoList>
                <subLevelList><row nodeName="Group_Route_1_3" /></subLevelList>
              </ChapterFactory>
              <PlotFactory id="20600001" idCN="话" mod="文本剧情"><contextList><row faceID="0" /><row faceID="20600009" /></contextList></PlotFactory>
              <LogicFactory id="60000001" idCN="伞" mod="逻辑脚本" scriptPath="Scripts/Umbrella" scriptLabel="open" />
              <GuildanceOrderFactory id="20500001" idCN="又" mod="创建引导" guildanceID="又" />
              <GuildanceFactory id="20300001" idCN="又"><orderList><row orderID="又" /></orderList></GuildanceFactory>
              <GuildanceFactory id="20300002" idCN="再"><orderList><row orderID="又" /></orderList></GuildanceFactory>
              <PlotFactory id="20600002" idCN="问" mod="复选框"><plotList_1><row plotID="问" /></plotList_1></PlotFactory>
              <GuildanceOrderFactory id="20500002" idCN="片" mod="播放视频" videoUrl="departure" />
              <AFKEventFactory id="82800001" idCN="蛾" mod="关卡事件" ModePath="Raod/Motes" />
              <TrainRoadMsgFactory id="90500001" idCN="湾"><inactiveList><row effectUrl="Rain" /></inactiveList></TrainRoadMsgFactory>
            </config>
            """);
        Write("templates/UI/Chapter/ChapterMap.xml", """<Object><Object name="Places"><Object name="Place_1" /><Object name="Night"><Object name="Place_2" /></Object></Object></Object>""");
        Write("templates/Adv/data/Mire.json", """{"mapx":2,"mapy":2,"data":[{},{},{},{}]}""");
        Write("templates/Adv/data/Pond.json", """{"mapx":1,"mapy":2,"data":[{"tileType":7},{"tileType":1},{"tileType":1},{"buildID":9},{"enemeyGroupID":1},{"enemeyGroupID":60000001}]}""");
        Write("templates/Scripts/Umbrella.txt", "main:\n  slep 20 // a moment\n  applyProduction 60000001\n  applyProduction 51999999\n  if $reg\n    sleep 1 2 3\n  doString \"Wayside.Give('x', '伞', 1)\"\n  doString \"return = 1\"\n  ret\n");
        Write("templates/Scripts/Rain.txt", "main:\n  doString \"return PlayerData.GetPdi(\\\"a\\\")\"\n  call dry\n  $wet = call wet\n  ret\ndry:\n  if $wet == 1\n  endIf\n  applyProduction 伞\n  ret\n");
        Write("templates/Scripts/Snow.txt", "main:\n  doString \"return 'UI/Lost'\n  trace \"a \\\"//\\\" b\" // no \" here\n  ret\n");
        Write("lua/UIDesk/Names.lua", """
            local View = require "UIDesk/UIDeskView" -- Manager("Nobody") View.Group_Gone.self
            local found = { View.Group_Top.self, View.Group_Tpo.self, 60000001, 60000003 }
            FindRecord("LogicFactory", "伞") FindRecord("LogicFactory", "雨") Records("RainFactory") PlaySound("drip") Manager("RainManager")
            PlaySound(found == "a" and "drop" or 'splash') PlaySound("rain_" .. #found) found["雨伞"] = { "伞", "逻辑脚本", "大" .. "伞" }
            """);
        Write("config/skills.xml", """
            <config>
              <EnemyWaveFactory id="21100001" idCN="空" />
              <SkillFactory id="12300001" idCN="火" mod="主动技能" cardID="火" description="#r" description.en="#r and #r">
                <desParamList><row param="A" /><row param="B" /></desParamList>
                <skillParamList><row skillRateA_SN="1" /></skillParamList>
              </SkillFactory>
              <CardFactory id="10600001" idCN="火" mod="基础卡牌" actionId="火" />
              <UnitActionFactory id="10100001" idCN="火"><stateIdList><row stateId="火" /></stateIdList></UnitActionFactory>
              <UnitStateFactory id="10200001" idCN="火" mod="基础状态" totalFrame="20">
                <frameEventList><row triggerFrame="20" frameEventId="火" /><row triggerFrame="21" frameEventId="火" /></frameEventList>
              </UnitStateFactory>
              <FrameEventFactory id="10500001" idCN="火" mod="添加Buff" buffId="火" />
              <BuffFactory id="10400001" idCN="火" mod="BUFF树"><treeRoot><node buffId="火/一"><node buffId="火/二" /></node></treeRoot></BuffFactory>
              <BuffFactory id="10400002" idCN="火/一" mod="伤害" skillRateTag="A" />
              <BuffFactory id="10400003" idCN="火/二" mod="伤害" skillRateTag="C" />
            </config>
            """);
        Write("resources/ai/crew.json", """
            { "trees": [{ "name": "day", "root": { "__type": "Simple.BehaviorTree.SequenceCA", "children": [
              { "__type": "Simple.BehaviorTree.SetTrainmanCA", "id": 1 },
              { "__type": "Simple.BehaviorTree.MoveCA", "id": 2, "target": { "__type": "Simple.BehaviorTree.ValueTile", "name": "place", "region": 1, "type": 7 } }] } }] }
            """);
        var build = Build();
        Assert.Empty(build.Faults.All);
        CheckCommand.CheckAll(build);
        var calls = build.Faults.All.Where(fault => fault.Contains("the program calls")).ToArray();
        Assert.Contains(calls, fault => fault.Contains("LuaManager.OpenTips,"));
        Assert.DoesNotContain(calls, fault => fault.Contains("LuaManager.GetPid,"));
        Assert.Equal(
        [
            "config/chapter.xml, line 10: GuildanceFactory 20300001 '又': it begins itself again without end",
            "config/chapter.xml, line 13: GuildanceOrderFactory 20500002 '片': videoUrl: there is no 'departure'",
            "config/chapter.xml, line 14: AFKEventFactory 82800001 '蛾': ModePath: there is no 'Raod/Motes'",
            "config/chapter.xml, line 14: AFKEventFactory 82800001 '蛾': it needs levelId",
            "config/chapter.xml, line 4: ChapterFactory 20200001 '线': level '' has no place: 'Places' in templates/UI/Chapter/ChapterMap.xml lacks an object 'Place_2'",
            "config/chapter.xml, line 5: ChapterFactory 20200001 '线': nodeName: there are no rails 'Group_Route_1_3', only Group_Route_1_2",
            "config/chapter.xml, line 7: PlotFactory 20600001 '话': faceID: there is no PlotFactory '20600009'",
            "config/chapter.xml, line 9: GuildanceOrderFactory 20500001 '又': it begins itself again without end",
            "config/people.xml, line 1: there is no behaviour 'crew:night'",
            "config/rules.xml, line 1: ConfigFactory 99900008 '战斗': cardTypeRedPath: 'ui/lamp' is 20 × 10 and should be 172 × 7",
            "config/rules.xml, line 1: ConfigFactory 99900008 '战斗': upArrow: there is no 'ui/gone'",
            "config/skills.xml, line 10: UnitStateFactory 10200001 '火': triggerFrame: the state is over after frame 20",
            "config/skills.xml, line 15: BuffFactory 10400003 '火/二': skillRateTag: its skill has no number 'C'",
            "config/skills.xml, line 2: EnemyWaveFactory 21100001 '空': it needs enemyList",
            "config/skills.xml, line 3: SkillFactory 12300001 '火': description.en: it has 2 '#r' and 1 numbers for them",
            "lua/Calls.lua, line 2: nothing calls 'PlayerData.GetPID'",
            "lua/Main.lua, line 2: there is no 'UI/Lost'",
            "lua/Main.lua, line 3: there is no text 'UI/Lamp'",
            "lua/Main.lua, line 4: 'PlayerData' has no 'GetPdi'",
            "lua/Main.lua, line 4: nothing sets 'PlayerDta'",
            "lua/Panels.lua, line 10: nothing has a function 'SetTxt'",
            "lua/Panels.lua, line 5: UIManager has no 'Opne'",
            "lua/Panels.lua, line 6: HomeManager has no 'Dance'",
            "lua/Panels.lua, line 7: Vector2 has no 'w'",
            "lua/Panels.lua, line 8: TrainState has no 'Halt'",
            "lua/Panels.lua, line 8: there is no type 'Plumes'",
            "lua/Shared.lua, line 2: lua/Manager.lua has 'PlayerData.Enter', too",
            "lua/UIDesk/Names.lua, line 2: its template has no widget 'Group_Tpo'",
            "lua/UIDesk/Names.lua, line 2: there is no record 60000003",
            "lua/UIDesk/Names.lua, line 3: there is no LogicFactory '雨'",
            "lua/UIDesk/Names.lua, line 3: there is no SoundFactory 'drip'",
            "lua/UIDesk/Names.lua, line 3: there is no factory 'RainFactory'",
            "lua/UIDesk/Names.lua, line 3: there is no manager 'RainManager'",
            "lua/UIDesk/Names.lua, line 4: there is no SoundFactory 'drop'",
            "lua/UIDesk/Names.lua, line 4: there is no record '雨伞'",
            "lua/UIDesk/UIDeskLuaBehaviour.lua: no widget of its template calls 'Desk_Btn_Rung_Click'",
            "resources/ai/crew.json, node 1: no behaviour can have a SetTrainmanCA",
            "resources/ai/crew.json, node 2: its behaviour declares no Tile 'place'",
            "scenes/Hall.xml, line 1: resPath: there is no 'ui/sun'",
            "templates/Adv/data/Mire.json: its last cell is 2, 2, which makes 9 cells, and there are 4",
            "templates/Adv/data/Pond.json: cell 0, 1: there is no 'Adv/Art/Tile/Forest/Grass_0'",
            "templates/Adv/data/Pond.json: cell 1, 0: there is no 'Adv/buildings/Orna9'",
            "templates/Adv/data/Pond.json: cell 1, 2: there is no group of foes or mines 60000001",
            "templates/Glow/Lost.mat, line 1: there is no shader 'Glwo'",
            "templates/Glow/Lost.mat, line 2: _Mask: there is no 'ui/lost'",
            "templates/Scripts/Rain.txt, line 2: 'PlayerData' has no 'GetPdi'",
            "templates/Scripts/Rain.txt, line 4: there is no label 'wet'",
            "templates/Scripts/Rain.txt, line 7: a condition can't have '==', but eq, ne, ge or le",
            "templates/Scripts/Rain.txt, line 9: 'applyProduction' wants an id, not 伞",
            "templates/Scripts/Snow.txt, line 2: a quote isn't closed",
            "templates/Scripts/Snow.txt, line 2: there is no 'UI/Lost'",
            "templates/Scripts/Umbrella.txt, line 2: there is no command 'slep'",
            "templates/Scripts/Umbrella.txt, line 4: there is no record 51999999",
            "templates/Scripts/Umbrella.txt, line 5: 'if' has no 'endIf'",
            "templates/Scripts/Umbrella.txt, line 6: 'sleep' can't have 3 values",
            "templates/Scripts/Umbrella.txt, line 7: there is no ItemFactory '伞'",
            "templates/Scripts/Umbrella.txt, line 8: unexpected symbol near '='",
            "templates/Scripts/Umbrella.txt: LogicFactory 60000001 '伞' begins at 'open:', and there is none",
            "templates/UI/Desk.xml: 'Txt_Titel' has a UITxt, but no Label to show it",
            "templates/UI/Desk.xml: it may lie below the panels that it leaves open, since its object has no Canvas",
            "templates/UI/Sign.xml, line 1: '灯' has no English; it belongs to the texts in 'config'",
            "templates/UI/Sign.xml, line 1: its panel needs the script 'UISign/UISignLuaBehaviour.lua'",
            "templates/UI/Sign.xml, line 1: resPath: there is no 'ui/moon'",
        ], build.Faults.All.Except(calls).Where(fault => !fault.StartsWith("lua/Torn.lua")).ToArray());
        Assert.Single(build.Faults.All, fault => fault.StartsWith("lua/Torn.lua"));
    }

    [Fact]
    public void The_check_knows_what_a_figure_has_where_a_line_ends_and_what_cant_begin()
    {
        Write("lua/FactoryRegister/FactoryRegister.lua", "return true");
        Write("lua/FactoryRegister/PropertyRegister.lua", """
            local function Add(factory, ...) CS.CBus.Instance:GetFactory(factory):RegPropertyOutside("", ...) end
            Add("UnitViewFactory", "skin", "String", "", "")
            for list, number in pairs { roadList = "length", meetList = "place" } do
              Add("HomeLineFactory", list, "Array", "")
              Add("HomeLineFactory", number, "Double", "", "0")
              if list == "meetList" then Add("HomeLineFactory", "eventId", "Factory", "", "AFKEventFactory") end
              Add("HomeLineFactory", "end", "String", "")
            end
            return true
            """);
        Write("art/skeletons/hound.json", """{"slots": [], "animations": {"run": {"length": 1}}, "bones": [{"name": "zero"}], "parts": {}, "skins": {}}""");
        Write("art/skeletons/mote.json", """{"slots": [], "animations": {"fly": {"length": 1}}, "bones": [{"name": "zero"}], "parts": {}, "skins": {"red": {}}}""");
        Write("config/way.xml", """
            <config>
              <HomeLineFactory id="82700001" idCN="线"><roadList><row length="30" /><row length="20" /></roadList><lineMsg><row lineMax="50" id="0" /></lineMsg><meetList><row place="49" eventId="蛾" /><row place="50" eventId="潭" /></meetList></HomeLineFactory>
              <HomeLineFactory id="82700002" idCN="短"><roadList><row length="30" /></roadList><lineMsg><row lineMax="20" id="0" /><row lineMax="29" id="0" /></lineMsg></HomeLineFactory>
              <UnitViewFactory id="11000001" idCN="红蛾" mod="Skel" resDir="skeletons/hound" skelUrl="skeletons/mote" skin="red" />
              <UnitViewFactory id="11000002" idCN="绿蛾" mod="Skel" skelUrl="skeletons/mote" skin="green" />
              <PlotFactory id="20600001" idCN="飞" mod="角色动画" unitViewID="红蛾" aniName="fly" />
              <PlotFactory id="20600002" idCN="走" mod="角色动画" unitViewID="红蛾" aniName="walk" />
              <PlotFactory id="20601979" idCN="文本" mod="文本剧情" />
              <ParagraphFactory id="20700001" idCN="晚上" mod="段落脚本" path="stories/evening" girlPattern="夜" />
              <ParagraphFactory id="20700002" idCN="早上" mod="段落脚本" path="stories/evening" pattern="早" />
              <GuideFactory id="20900001" idCN="晚上" mod="引导" triggerPanelName="UI/Post#UI/Lost/Lost" />
              <UnitFactory id="10000001" idCN="红蛾" mod="敌方角色" viewId="红蛾" />
              <UnitFactory id="10000002" idCN="绿蛾" mod="基础单位" viewId="绿蛾" />
              <HomeLineFactory id="82700003" idCN="零头"><roadList><row length="100.2" /><row length="101.4" /></roadList><lineMsg><row lineMax="201.6" id="0" /></lineMsg></HomeLineFactory>
              <ParagraphFactory id="20700003" idCN="中午" mod="段落脚本" path="stories/noon" />
              <ParagraphFactory id="20700004" idCN="雨天" mod="段落脚本" path="stories/noon" pattern="雨" />
              <UnitStateFactory id="10200001" idCN="飞" mod="基础状态" aniName="fly" />
              <UnitStateFactory id="10200002" idCN="跳" mod="基础状态" aniName="hop" />
              <EnemyWaveFactory id="21100001" idCN="路上"><enemyList><row id="红蛾" /><row controllerId="灯" /></enemyList></EnemyWaveFactory>
              <ControllerFactory id="10300001" idCN="灯" mod="基础AI" />
              <CommodityFactory id="40200001" idCN="灯" mod="商品"><commodityItemList><row id="油" /></commodityItemList><moneyList><row moneyID="油" moneyNum="4" /><row moneyID="票" moneyNum="2" /></moneyList></CommodityFactory>
              <ItemFactory id="11400001" idCN="油" mod="基础道具" viewId="0" />
              <ItemFactory id="11400002" idCN="票" mod="基础道具" viewId="0" />
              <AFKEventFactory id="82800001" idCN="蛾" mod="关卡事件" levelId="外" />
              <AFKEventFactory id="82800002" idCN="潭" mod="污染点击事件" />
              <LevelFactory id="20100001" idCN="外" mod="基础关卡" />
              <CommodityFactory id="40200002" idCN="空" mod="商品"><moneyList><row moneyID="油" moneyNum="4" /></moneyList></CommodityFactory>
            </config>
            """);
        Write("templates/stories/noon.txt", "[剧本]\n红蛾::中午好。\n--文本\n[/剧本]\n[雨]\n--文本");
        Write("templates/stories/evening.txt", "[剧本]\n--文本\n红蛾::关闭::晚上好。\n红蛾::::晚上好。\n--飞\n--跑\n红蛾::快！\n[/剧本]\n[夜]\n--文本\n红蛾::高兴::晚上好。\n晚上好。\n[/夜]\n[早]\n--走 // away\nisWaitFinish = False\n[/早]");
        var build = Build();
        Assert.Equal([], build.Faults.All);
        CheckCommand.CheckAll(build);
        Assert.Equal(
        [
            "config/way.xml, line 11: GuideFactory 20900001 '晚上': it needs orderList",
            "config/way.xml, line 11: GuideFactory 20900001 '晚上': triggerPanelName: there is no 'UI/Lost/Lost'",
            "config/way.xml, line 12: UnitFactory 10000001 '红蛾': it needs actionStandID",
            "config/way.xml, line 12: UnitFactory 10000001 '红蛾': it needs controllerId",
            "config/way.xml, line 18: UnitStateFactory 10200002 '跳': aniName: no figure has 'hop'",
            "config/way.xml, line 19: EnemyWaveFactory 21100001 '路上': enemyList: a row has no id",
            "config/way.xml, line 21: CommodityFactory 40200001 '灯': shops show one price, which may be 0",
            "config/way.xml, line 26: LevelFactory 20100001 '外': it is won at once without an enemyWaveList or a randWaveList",
            "config/way.xml, line 26: LevelFactory 20100001 '外': it needs bgIdList",
            "config/way.xml, line 27: CommodityFactory 40200002 '空': it needs commodityItemList",
            "config/way.xml, line 2: HomeLineFactory 82700001 '线': eventId: '潭' is no fight, stop or crate",
            "config/way.xml, line 2: HomeLineFactory 82700001 '线': place: the line is over after 50",
            "config/way.xml, line 3: HomeLineFactory 82700002 '短': lineMax: the line goes on until 30",
            "config/way.xml, line 5: UnitViewFactory 11000002 '绿蛾': skin: its figure has no 'green'",
            "config/way.xml, line 7: PlotFactory 20600002 '走': aniName: its figure has no 'walk', only fly",
            "templates/stories/evening.txt, line 11: the game can't read '头像/红蛾/高兴'",
            "templates/stories/evening.txt, line 12: the game can't read '晚上好。'",
            "templates/stories/evening.txt, line 6: the game can't read '跑'",
            "templates/stories/noon.txt, line 2: the game can't read '红蛾::中午好。 缺少(--文本)'",
            "templates/stories/noon.txt: there is no '[雨]', or no '[/雨]' behind it",
        ], build.Faults.All.Where(static fault => !fault.StartsWith("lua/") && !fault.StartsWith("art/")));
    }

    [Fact]
    public void The_check_names_what_records_lack()
    {
        foreach (var script in Directory.GetFiles(Path.Combine(BundleCommand.FolderOf([], "content"), "lua", "FactoryRegister")))
            Write("lua/FactoryRegister/" + Path.GetFileName(script), File.ReadAllText(script));
        Write("config/all.xml", """
            <config>
              <MapSessionFactory id="51000001" idCN="岸" mod="大世界场景" title="岸 %1" title.en="Coast" text.en="Salt" />
              <LogFactory id="80900001" idCN="岸" mod="风景" subjectId="岸" />
              <SkillFactory id="12300001" idCN="岸" mod="主动技能"><skillParamList><row skillRateT_SN="2.5" skillRateJ_SN="150" /><row skillRateT_SN="3" skillRateJ_SN="150" /></skillParamList></SkillFactory>
              <UnitFactory id="10000001" idCN="蛾" mod="敌方角色" controllerId="0" />
              <GuideFactory id="20900001" idCN="灯" mod="引导" playerLevel="2"><orderList><row orderId="0" /></orderList></GuideFactory>
              <GuideFactory id="20900002" idCN="包" mod="引导"><orderList><row orderId="0" /></orderList></GuideFactory>
              <ConfigFactory id="99900035" idCN="引导顺序" mod="引导配置"><guideList><row guideNO="1" guideId="包" /></guideList></ConfigFactory>
              <PlotFactory id="20600001" idCN="来" mod="角色动画" unitViewID="蛾" />
              <UnitViewFactory id="11000001" idCN="蛾" mod="Skel" />
              <HomeCoachFactory id="81200001" idCN="客车" coachType="客车" templateId="0" defaultFloor="0" defaultWallPaper="0" />
              <HomeCoachFactory id="81200002" idCN="货车" coachType="货车" templateId="0"><bayInfos><row offsetX="48" /></bayInfos></HomeCoachFactory>
              <HomeCoachSkinFactory id="70500001" idCN="绿" coachType="12600002" />
              <TagFactory id="12600001" idCN="客车" mod="标签" />
              <TagFactory id="12600002" idCN="货车" mod="标签" />
              <HomeLineFactory id="82700001" idCN="线" beginId="海"><lineMsg><row id="0" lineMax="1" /></lineMsg></HomeLineFactory>
              <HomeStationFactory id="83000001" idCN="海" />
              <HomeStationFactory id="83000002" idCN="山" />
              <ListFactory id="80300001" idCN="波" mod="波次列表"><enemyRandWaveList><row weight="10" /><row /></enemyRandWaveList></ListFactory>
              <SkillFactory id="12300002" idCN="习惯" mod="被动技能" buffId="等" />
              <BuffFactory id="10400001" idCN="等" mod="持续效果" bForever="true" />
              <AdvSkillCardFactory id="71500001" idCN="靴" codeName="MoveSpeedSkill" resUrl="0" />
              <AdvSkillCardFactory id="71500002" idCN="鞋" codeName="MoveSpeedSkill" />
              <BuffFactory id="10400002" idCN="挨打" mod="自身触发-受击触发" />
            </config>
            """);
        var build = Build();
        Assert.Equal(
        [
            "config/all.xml, line 2: MapSessionFactory 51000001 '岸': text: only its translation is there",
            "config/all.xml, line 2: MapSessionFactory 51000001 '岸': title.en: it has no %1",
        ], build.Faults.All);
        CheckCommand.CheckAll(build);
        Assert.Equal(
        [
            "config/all.xml, line 11: HomeCoachFactory 81200001 '客车': it needs a paint, a HomeCoachSkinFactory with its coachType",
            "config/all.xml, line 12: HomeCoachFactory 81200002 '货车': it needs a shell to paint, a row of bayInfos with offsetX and bayFurniture",
            "config/all.xml, line 12: HomeCoachFactory 81200002 '货车': it needs defaultFloor",
            "config/all.xml, line 12: HomeCoachFactory 81200002 '货车': it needs defaultWallPaper",
            "config/all.xml, line 18: HomeStationFactory 83000002 '山': nobody can leave, since no HomeLineFactory begins there (beginId)",
            "config/all.xml, line 19: ListFactory 80300001 '波': the last wave never comes with a weight of 1",
            "config/all.xml, line 20: SkillFactory 12300002 '习惯': its buff is gone before the first fight without cantBeDispelled",
            "config/all.xml, line 23: AdvSkillCardFactory 71500002 '鞋': its skill shows an effect, so it needs resUrl",
            "config/all.xml, line 24: BuffFactory 10400002 '挨打': it is over at once without a durationFrame or bForever",
            "config/all.xml, line 3: LogFactory 80900001 '岸': nobody finds a view that has no onEnterId",
            "config/all.xml, line 4: SkillFactory 12300001 '岸': it needs cardID",
            "config/all.xml, line 4: SkillFactory 12300001 '岸': skillRateJ_SN: 3 s are 180 frames",
            "config/all.xml, line 5: UnitFactory 10000001 '蛾': it needs actionStandID",
            "config/all.xml, line 5: UnitFactory 10000001 '蛾': it needs viewId",
            "config/all.xml, line 6: GuideFactory 20900001 '灯': it never comes without a triggerPanelName or a row in record 99900035",
            "config/all.xml, line 7: GuideFactory 20900002 '包': another lesson has the same last step, by which the game knows who has had it",
            "config/all.xml, line 9: PlotFactory 20600001 '来': nobody comes without a unitViewID that has a skelUrl",
        ], build.Faults.All.Where(static fault => fault.StartsWith("config/") && !fault.Contains("line 2:")));
    }

    [Fact]
    public void A_fault_in_what_adds_properties_is_told_once()
    {
        Write("lua/FactoryRegister/PropertyRegister.lua", "CS.CBus.Instance:GetFactory('CardFactory'):RegPropertyOutside('无', 'lit', 'Bool', '')");
        var build = Build();
        CheckCommand.CheckAll(build);
        Assert.StartsWith("lua/FactoryRegister/PropertyRegister.lua, line 1: ", Assert.Single(build.Faults.All));
    }

    [Fact]
    public void The_check_is_silent_about_what_works()
    {
        Write("art/ui/灯.svg", Square);
        Write("config/names.xml", """
            <config>
              <SoundFactory id="30000001" idCN="铃" mod="基础音效" />
              <GuildanceOrderFactory id="20500001" idCN="灯" mod="指定UI高亮" panelName="UI/Sign" nodeName="UI/Lamp" />
            </config>
            """);
        Write("templates/UI/Sign.xml", "\uFEFF" + """
            <?xml version="1.0" encoding="utf-8"?>
            <Object name="Sign">
              <!-- <UIBtn soundId="gone" /> -->
              <Object name="Btn_灯"><Image sprite="ui/灯" /><UIBtn soundId = '铃' /></Object>
            </Object>
            """);
        Write("lua/Main.lua", "\uFEFF--[[ Text('UI/Gone')\n12345678 ]]\nreturn function(sign) return sign:Find('UI/Lamp') end -- was 'UI/Gone'");
        var build = Build();
        CheckCommand.CheckAll(build);
        Assert.Equal([], build.Faults.All.Where(static fault => !fault.Contains("the program calls")));
    }

    [Fact]
    public void Nothing_faulty_is_published()
    {
        Write("templates/UI/Row.xml", "<Object>");
        var target = Path.Combine(_folder, "updates");
        Assert.Equal(1, PublishCommands.Publish([Platform.Version, target, "http://updates.example/", .. Options]));
        Assert.Null(Publication.OfferedIn(target, Platform.Version));
    }

    [Theory]
    [InlineData("99.0.1", "http://updates.example/")]
    [InlineData("0.0.1", "http://updates.example/")]
    [InlineData("", "http://updates.example")]
    [InlineData("", "updates.example/")]
    public void Only_the_programs_own_versions_are_published_at_a_whole_address(string version, string address) =>
        Assert.Equal(2, PublishCommands.Publish([version == "" ? Platform.Version : version, _folder, address, .. Options]));

    [Fact]
    public void What_players_games_would_not_fetch_is_not_published()
    {
        var target = Path.Combine(_folder, "updates");
        string KeyOf(string name)
        {
            var file = Path.Combine(_folder, name);
            Assert.Equal(0, PublishCommands.MakeKey([file]));
            if (!OperatingSystem.IsWindows())
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
            return file;
        }
        int Publish(params string[] key) => PublishCommands.Publish([Platform.Version, target, "http://updates.example/", .. Options, .. key]);
        string? Offer(string version, string? gameServer, string? key)
        {
            new Publication(version, "http://updates.example/", gameServer, key).Write(Path.Combine(_folder, "content"), target);
            return Publication.OfferedIn(target, version)?.serverIpPort;
        }
        Write("Config/news.txt", "The lighthouse is lit.");
        var (own, other) = (KeyOf("own"), KeyOf("other"));
        // A forgotten game server would send all players into new games.
        Assert.Equal("http://a:1", Offer(Platform.Version, "http://a:1", null));
        Assert.Equal([2, 2], [Publish("--key", own + ".pem"), Publish("--key", Path.Combine(_folder, "content/Config/news.txt"))]);
        var leftover = Path.Combine(target, "Dev/Android", Platform.Version, "old.jab");
        File.WriteAllText(leftover, "");
        Assert.Equal("http://a:1", Offer(Platform.Version, null, File.ReadAllText(own)));
        Assert.False(File.Exists(leftover));
        // All but the last are refused at once, and that for its faults.
        Assert.Equal([2, 2, 2, 1], [Publish("--key", other), Publish(), Publish("--key", own, "--game-server", "a:1"), Publish("--key", own, "--game-server", "https://a:1")]);
        // Players would lose what has another id, and their games can't open bundles with another key.
        Write("config/bag.xml", """<ItemFactory id="11400002" idCN="灯 油" />""");
        var program = Platform.Version[..Platform.Version.LastIndexOf('.')];
        int After(params string[] earlier)
        {
            File.WriteAllLines(Publication.FixedIn(target), earlier);
            return Publish("--key", own);
        }
        Assert.Equal([2, 1], [After("ItemFactory 灯 油 11400001"), After("ItemFactory 灯 油 11400001", "ItemFactory 灯 油 11400002", "ItemFactory 票 11400001")]);
        Assert.Equal([2, 1], [After($"LANTERNLINE_BUNDLE_KEY {program} none"), After("LANTERNLINE_BUNDLE_KEY 0.0 none")]);
        Assert.Equal("", Offer(Platform.Version + ".1", "", null));
        Assert.Equal(2, Publish());
        Assert.Contains("--content", Assert.Throws<DirectoryNotFoundException>(() => ContentFolder.Read("nowhere")).Message);
    }

    [Fact]
    public void Later_content_uses_only_what_players_programs_have()
    {
        Write("templates/UI/Row.xml", """<Object><Label text="a" smallestSize="20" /><Label smallestSize="20" align="Right" /><Image /></Object>""");
        Write("templates/Glow/Dim.mat", "shader Dusk\n");
        Write("config/music.xml", """<config><SoundFactory id="30000001" idCN="灯" mod="BGM" introUrl="" resUrl="" /></config>""");
        Write("config/wood.xml", """<config><AdvSkillCardFactory id="71500001" idCN="斧" codeName="AxeSkill" /><AdvSkillCardFactory id="71500002" idCN="剑" codeName="SwordSkill" /></config>""");
        Write("resources/ai/crew.json", """{ "trees": [{ "name": "day", "root": { "__type": "Simple.BehaviorTree.SequenceCA" } }] }""");
        Write("lua/Main.lua", """
            local signs = { IndexAt = function() return 1 end }
            local isWaiting = CS.CBus.Instance.IsBetweenScenes if isWaiting then return signs.IndexAt() end
            signs.widget:SetNativeSize()
            """);
        var (present, older) = (Path.Combine(_folder, "present.txt"), Path.Combine(_folder, "older.txt"));
        ProgramNames.Write(present);
        string[] lacking = ["SmallestSize", "IndexAt", "SetNativeSize", "IsBetweenScenes", "introUrl", "Dusk", "SoundFactory.mod=BGM", "Right"];
        // Something else in the older program has the shader's name.
        File.WriteAllLines(older, File.ReadLines(present).Where(static line => !line.StartsWith("Simple.BehaviorTree.SequenceCA") && !line.StartsWith("Adv.AxeSkill"))
            .Select(line => string.Join(' ', line.Split(' ').Except(lacking))).Append("Sky Dusk"));
        var build = Build();
        CheckCommand.CheckAll(build, ProgramNames.Read(present));
        var others = build.Faults.All.ToArray();
        Assert.Contains("config/wood.xml, line 1: AdvSkillCardFactory 71500002 '剑': codeName: there is no skill 'SwordSkill'", others);
        CheckCommand.CheckAll(build, ProgramNames.Read(older));
        Assert.Equal(
        [
            "config/music.xml, line 1: the program that players have lacks 'BgmCA.introUrl'",
            "config/music.xml, line 1: the program that players have lacks 'SoundFactory.mod=BGM'",
            "config/wood.xml, line 1: AdvSkillCardFactory 71500001 '斧': codeName: the program that players have lacks 'AxeSkill'",
            "lua/Main.lua, line 2: the program that players have lacks 'CBus.IsBetweenScenes'",
            "lua/Main.lua, line 3: the program that players have lacks 'SetNativeSize'",
            "resources/ai/crew.json: the program that players have lacks 'SequenceCA'",
            "templates/Glow/Dim.mat: the program that players have lacks 'shader Dusk'",
            "templates/UI/Row.xml, line 1: the program that players have lacks 'Label.SmallestSize'",
            "templates/UI/Row.xml, line 1: the program that players have lacks 'TextAlign.Right'",
        ], build.Faults.All.Except(others));
    }

    [Fact]
    public void Checks_know_a_program_once_it_is_published()
    {
        var (list, project) = (Path.Combine(_folder, ProgramNames.FileOf(Version.Parse(Platform.Version))), Directory.CreateDirectory(Path.Combine(_folder, "Check")).FullName);
        var earlier = Path.Combine(project, "program-0.0.txt");
        File.WriteAllText(earlier, "");
        Assert.Null(ProgramNames.ReadPresent(project));
        ProgramNames.Write(list);
        ProgramNames.Keep(list, project);
        Assert.NotNull(ProgramNames.ReadPresent(project));
        Assert.False(File.Exists(earlier));
    }

    [Fact]
    public void A_screens_scripts_gain_what_is_new_and_keep_what_authors_wrote()
    {
        Write("templates/UI/Desk.xml", """<Object name="Desk"><LuaBehaviour /><Object name="Btn_Ring"><UIBtn /></Object></Object>""");
        string[] screen = ["UI/Desk", .. Options];
        Assert.Equal(0, ScreenCommand.Run(screen));
        var scripts = Directory.GetFiles(Path.Combine(_folder, "content/lua/UIDesk"));
        Assert.Contains(scripts, static script => script.EndsWith("UIDeskLuaBehaviour.lua"));
        Write("lua/UIDesk/UIDeskViewFunction.lua", "-- Rings\nreturn {}\n");
        Assert.Equal(0, ScreenCommand.Run(screen));
        Assert.StartsWith("-- Rings", File.ReadAllText(Path.Combine(_folder, "content/lua/UIDesk/UIDeskViewFunction.lua")));
    }

    [Fact]
    public void A_screen_that_cant_be_read_is_told_why()
    {
        Write("templates/UI/Desk.xml", """<Object name="Desk"><LuaBehavior /></Object>""");
        var (told, output) = (new StringWriter(), Console.Error);
        Console.SetError(told);
        ScreenCommand.Run(["UI/Desk", .. Options]);
        Console.SetError(output);
        Assert.Contains("there is no component 'LuaBehavior'", told.ToString());
    }

    [Fact]
    public void Names_that_others_call_stay()
    {
        var faults = new Faults();
        NameCheck.Run("# a note\nCBus: GetManager currentScene\nUIManager: Clear alias Danced\nLostManager: Clear", faults);
        Assert.Equal(["authoring/Check/names.txt: others call 'LostManager', and it is gone", "authoring/Check/names.txt: others call 'UIManager.Danced', and it is gone"], faults.All);
    }

    [Fact]
    public void A_skeletons_part_hangs_on_its_pivot()
    {
        Write("art/pictures.txt", "foes/* source\nskeletons/* scale 0.5\n");
        Write("art/foes/mote.svg", """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="100 100 200 200">
              <rect x="100" y="100" width="200" height="200"/>
              <g transform="translate(10 0)"><g id="wing"><rect x="190" y="150" width="40" height="80"/></g></g>
            </svg>
            """);
        Write("art/skeletons/mote.json", """{"slots": [], "animations": {}, "bones": [{"name": "zero"}], "parts": {"wing": {"file": "foes/mote.svg", "group": "wing", "pivot": [210, 210]}}}""");
        Assert.Empty(Build().Faults.All);
        var wing = Open("skeletons.asset").Load<SpriteAtlas>("moteParts")!.Get("wing")!;
        // 40 × 80 units with a clear rim of one pixel; the pivot lies 10 from its left and 20 from its lower side.
        Assert.Equal(new Vector2(44, 84), wing.Size);
        Assert.Equal(12, wing.Pivot.x * wing.Size.x, 3);
        Assert.Equal(22, wing.Pivot.y * wing.Size.y, 3);
    }
}
