using System.Xml.Linq;
using Plume;

namespace Game.Tests.ui;

/// <summary>Panels are destroyed with their scene, and their scripts must not use the destroyed widgets.</summary>
public class ReopenedScreensTests : StartedGameTest
{
    // How to open screens that need parameters. A new screen that opens on the platform by its name alone needs no entry here.
    private static readonly Dictionary<string, string> OnPlatform = new()
    {
        ["UI/CrewMember/CrewMember"] = "Panels():Open('UI/CrewMember/CrewMember', '10000001')",
        ["UI/InsZone/InsZone"] = "Chapters.Open(Config().mainChapter[1].chapterId)",
        ["UI/Common/Prompt"] = "CommonTips.Ask { text = 'Stay?' }",
        ["UI/Common/Notes"] = "CommonTips.Note { text = 'Aboard' }",
        ["UI/Common/Tooltip"] = "Panels():Open('UI/Common/Tooltip', Json.encode { text = 'Settings/Title', middle = 500, lower = 100, upper = 50 })",
        ["UI/Guidance/Hint"] = "Panels():Open('UI/Guidance/Hint', tostring(FindRecord('GuideOrderFactory', '第一场战斗')))",
        ["UI/Letter/Letter"] = "Panels():Open('UI/Letter/Letter', Json.encode { text = 'Letter/SignalBox' })",
        ["UI/BattleResult/Risen"] = "Panels():Open('UI/BattleResult/Risen', Json.encode { { id = 10000002, lv = 4, before = Crew.Strength(10000002), after = Crew.Strength(10000002) } })",
        ["UI/Squads/Squads"] = "Squads.Open(20100105)",
        ["UI/Squads/Gift"] = "Chains.Way(GetCA(21000001)).won = 1 Panels():Open('UI/Squads/Gift', '21000001')",
        ["UI/Ending/Ending"] = "Ending.Play(function() end)",
        ["UI/Staged/Staged"] = "Panels():Open('UI/Staged/Staged', tostring(Records('TimeLineFactory')[1].id))",
        ["UI/Battle/Tutorial/Battle_tutorial"] = "Panels():Open('UI/Battle/Tutorial/Battle_tutorial', tostring(FindRecord('GuildanceOrderFactory', '第四课/五种颜色')))",
        ["UI/Dialog/Dialog"] = "PlayStory(Records('ParagraphFactory')[1].id, function() end)",
    };

    // Screens of other scenes: how to get there, how long that takes, and what opens them.
    private static readonly (string Way, float Seconds, string[] Openings, string[] Screens)[] Elsewhere =
    [
        ("Journey.Start()", 8, ["Panels():Open('UI/MapSession/MapSession', Json.encode { id = Records('MapSessionFactory')[1].id })"], ["UI/Journey/Journey", "UI/MapSession/MapSession"]),
        ("Manager('TrainManager'):TravelOver() PlayerData.ServerData.trip = nil Home.Enter()", 6, ["require('UIHome/UIHomeLuaBehaviour')[3].Home_Group_Look_Btn_Arrange_Click()"], ["UI/Home/Home"]),
        ("Works.Enter()", 8, [], ["UI/Works/Works"]),
        ("Arena.Enter()", 4, ["CS.EndlessManager.Inst.randomSkill.skills[0].btn:Click()"], ["UI/Adv/AdvMain"]),
        ("Battles.Start(20100001)", 6,
            [
                "Panels():Open('UI/Battle/TestLevel')",
                "Panels():Open('UI/Battle/Prefab/CardDes', Json.encode { id = Records('SkillFactory')[1].id, cardDes = 'Burns', offsetX = 0, offsetY = 0 })",
                "Panels():Open('UI/CardYardOnBattle/CardYard')",
                """Battles.Finish('{"isWin":true,"duration":60,"deadRoleList":[],"roleInfoList":{"10000002":{"damage":1,"getHit":1,"heal":0}}}')""",
            ],
            ["UI/Battle/TestLevel", "UI/Battle/Prefab/CardDes", "UI/CardYardOnBattle/CardYard", "UI/BattleResult/BattleResult"]),
        ("Travel('Login', 'Saltlamp', 'Viaduct')", 3, [], ["UI/Login/Login", "UI/Loading/Loading", "UI/Chapter/ChapterMap", "UI/MainUI/MainUI"]),
    ];

    private readonly HashSet<string> _seen = [];

    [Fact]
    public void What_moves_on_a_screen_also_does_when_it_opens_again()
    {
        for (var times = 0; times < 2; times++)
        {
            Panels.Open("UI/Crew/Crew");
            GameLoop.RunFor(0.5);
            // It begins anew, half a second of twelve ago.
            Assert.Equal(0.042f, Panels.GetPanel("UI/Crew/Crew")!.Owner.Find("Group_Coach")!.Get<Animator>()!.NormalizedTime, 0.01f);
            Panels.ClosePanel();
            GameLoop.RunFor(0.5);
        }
    }

    [Theory]
    [InlineData("PlayerData.ServerData.post = { day = PlayerData.Today(), num = 20 }", "UI/Signin/Signin", "Group_Window/ScrollGrid_List")]
    [InlineData("Battles.Start(20100001)", "UI/CardYardOnBattle/CardYard", "Group_Window/ScrollGrid_Cards")]
    public void Lists_begin_at_the_top_when_their_screen_opens_again(string way, string screen, string list)
    {
        Do($"PlayerData.Enter('') {way}", 8);
        for (var times = 0; times < 2; times++)
        {
            Panels.Open(screen);
            GameLoop.RunFor(0.5);
            var view = Panels.GetPanel(screen)!.Owner.Find(list)!.Get<ScrollView>()!;
            Assert.Equal(1, view.Position.y, 0.01f);
            view.Position = default;
            Assert.Equal(0, view.Position.y, 0.01f);
            Panels.ClosePanel(path: screen);
            GameLoop.RunFor(0.5);
        }
    }

    [Fact]
    public void Every_screen_opens_again_after_its_scene_has_gone()
    {
        var screens = FindScreens();
        Assert.Contains("UI/Bag/Bag", screens);
        for (var round = 1; round <= 2; round++)
        {
            _seen.Clear();
            // The second round has another player. Both have seen the film that comes before the first journey.
            Do($"PlayerData.Enter('{(round == 1 ? "Hazel" : "Quill")}') PlayerData.See('video/departure')", 0);
            Do("PlayerData.ServerData.won = { ['20100001'] = 'won' } Travel('Main', 'Viaduct', 'Saltlamp')", 5);
            foreach (var screen in screens.Except(Elsewhere.SelectMany(static place => place.Screens)))
            {
                Do(OnPlatform.GetValueOrDefault(screen, $"Panels():Open('{screen}')"), 0.7f);
                Do("Panels():GoHome()", 0.7f);
            }
            foreach (var (way, seconds, openings, _) in Elsewhere)
            {
                Do(way, seconds);
                foreach (var opening in openings)
                    Do(opening, 0.7f);
            }
            Assert.Empty(screens.Except(_seen));
        }
    }

    private void Do(string script, float seconds)
    {
        Lua(script);
        for (var time = 0f; time < seconds; time += 0.1f)
        {
            GameLoop.RunFor(0.1f);
            _seen.UnionWith(World.FindAll<LuaBehaviour>().Select(static panel => panel.url));
        }
        foreach (var control in World.FindAll<Control>().Where(static control => control is { CanBeUsed: true, IsCovered: true }))
            Assert.False(PointerEvents.AtMiddleOf(control.Owner)?.GetAbove<Control>() is { } top && PanelOf(top) == PanelOf(control),
                $"{script}\n{control.Owner.Name} lies under another control of its panel, and can't be pressed");
        var complaints = Logged.Where(static line => line.StartsWith("Exception") || line.StartsWith("Error")).ToArray();
        Assert.True(complaints.Length == 0, $"{script}\n{string.Join('\n', complaints)}");
    }

    private static LuaBehaviour? PanelOf(Control control) => control.Owner.GetAbove<LuaBehaviour>();

    /// <summary>The paths of all templates that are panels.</summary>
    private static string[] FindScreens()
    {
        var root = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(root, "content", "templates")))
            root = Path.GetDirectoryName(root)!;
        var templates = Path.Combine(root, "content", "templates");
        return [.. Directory.GetFiles(templates, "*.xml", SearchOption.AllDirectories)
            .Where(static file => XElement.Load(file).Elements().Any(static part => part.Name.LocalName is "LuaBehaviour" or "LuabehaviourChapter"))
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(templates, file), null).Replace('\\', '/')).Order(StringComparer.Ordinal)];
    }
}
