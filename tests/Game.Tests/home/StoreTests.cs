using tarn.home;

namespace Game.Tests.home;

/// <summary>A visit to the store on the quay: the crew eats, and the platform is unchanged when the player returns.</summary>
public class StoreTests : StartedGameTest
{
    private static HomeStationStoreManager Store => Partner.Manager<HomeStationStoreManager>();

    public StoreTests()
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(8);
    }

    [Fact]
    public void A_camera_that_goes_leaves_its_place_to_the_next_one()
    {
        var (last, next) = (new SceneObject("last"), new SceneObject("next"));
        last.Add<CameraTypeSettings>();
        next.Add<CameraTypeSettings>();
        last.DestroyNow();
        Assert.Same(next, Partner.Manager<TrainCameraManager>().GetCameraObj(enCameraType.World));
        next.DestroyNow();
        Assert.False(Partner.Manager<TrainCameraManager>().CheckCameraExsit((int)enCameraType.World));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(8, true)]
    [InlineData(16, false)]
    public void Whoever_leaves_finds_the_platform_as_it_was(float seconds, bool isAtTable)
    {
        var (light, tickets) = (Light(), Tickets());
        for (var visit = 0; visit < 2; visit++)
        {
            Lua("Stores.Enter()");
            GameLoop.RunFor(1);
            Assert.Equal((81500001, enCameraType.Store), (Store.GetCurStationPlace(), Partner.Manager<TrainCameraManager>().curCameraType));
            var oil = Oil();
            Click("Group_Menu_Btn_Dish1", seconds);
            Assert.Equal(oil - 15, Oil());
            Assert.Equal(isAtTable ? "Captain" : null, Wren?.view?.Parent?.Name);
            // A slow frame takes two presses. Nobody stays for a second meal, so it costs nothing.
            Click("Group_Header_Btn_Back", 0);
            Click("Group_Menu_Btn_Dish1", 1);
            Assert.Equal(oil - 15, Oil());
            Assert.Equal((-1, null, light), (Store.GetCurStationPlace(), Wren, Light()));
            Assert.True(World.Find("EnvCamera")?.Active, "The platform isn't seen.");
        }
        // The cook gives a ticket for the first whole meal.
        Assert.Equal(isAtTable ? 0 : 1, Tickets() - tickets);
        AssertNothingFailed();
    }

    [Fact]
    public void A_meal_counts_for_the_errand_in_the_shops()
    {
        Lua("PlayerData.ServerData.errand = { id = FindRecord('QuestFactory', '茶点'), num = 0 } Stores.Enter()");
        GameLoop.RunFor(1);
        Click("Group_Menu_Btn_Dish1", 1);
        Assert.Equal(1.0, Convert.ToDouble(Lua("return PlayerData.ServerData.errand.num")));
    }

    [Fact]
    public void Whoever_is_taken_from_the_table_comes_back_to_the_same_light()
    {
        var light = Light();
        for (var visit = 0; visit < 2; visit++)
        {
            Lua("Stores.Enter()");
            GameLoop.RunFor(1);
            Assert.Equal(81500001, Store.GetCurStationPlace());
            Lua("Travel('Login', 'Saltlamp', 'Saltlamp')");
            GameLoop.RunFor(4);
            Assert.Equal((-1, light), (Store.GetCurStationPlace(), Light()));
            Lua("Travel('Main', 'Saltlamp', 'Saltlamp')");
            GameLoop.RunFor(8);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Somebody_who_was_paused_goes_on_with_the_next_animation()
    {
        Lua("Stores.Enter()");
        GameLoop.RunFor(1);
        Click("Group_Menu_Btn_Dish1", 1);
        var figure = Wren!.animePart!.Renderer!.Skeleton!;
        Store.PauseGenerAni();
        GameLoop.RunFor(0.5f);
        var time = figure.Time;
        GameLoop.RunFor(0.5f);
        Assert.Equal(time, figure.Time);
        Store.PlayGenerAni("dorm_wave", true, null);
        GameLoop.RunFor(0.5f);
        Assert.Equal(0.5f, figure.Time, 0.05f);
        // The next meal has guests of its own.
        Store.CreateRole([70000003]);
        Store.CreateRole([70000004]);
        Store.TempCharacterPlaySingle(1, "dorm_wave", true, null);
        Assert.Equal("wave", Partner.Manager<HomeCharacterManager>().GetCharacterById(70000004)!.animePart!.Renderer!.Skeleton!.Animation!.Name);
    }

    [Fact]
    public void Words_at_the_table_stay_in_an_upright_window()
    {
        Screen.WindowIs(900, 1400);
        Lua("Stores.Enter()");
        GameLoop.RunFor(1);
        Click("Group_Menu_Btn_Dish1", 10);
        var words = Partner.Manager<HomeCharacterManager>().GetCharacterById(70000001)!.talkPart!.talkBubble!.contentBg!;
        Assert.True(words.Active);
        Assert.True(Partner.Manager<HomeManager>().cam!.homeCamera!.WorldToScreen(words.Get<SpriteRenderer>()!.Bounds.Min).x > 0);
    }

    private static int Oil() => Convert.ToInt32(Lua("return PlayerData.Num(Config().goldItemId)"));

    private static int Tickets() => Convert.ToInt32(Lua("return PlayerData.Num(Config().ticketItemId)"));

    private static HomeCharacter? Wren => Partner.Manager<HomeCharacterManager>().GetCharacterById(70000063);

    private static (Color, Color, Color, float, Texture?) Light() =>
        (RenderSettings.SkyColor, RenderSettings.GroundColor, RenderSettings.EquatorColor, RenderSettings.AmbientIntensity, RenderSettings.Reflection);

    private static void Click(string button, float seconds)
    {
        Lua($"require('UIEatery/UIEateryLuaBehaviour')[3].Eatery_{button}_Click()");
        GameLoop.RunFor(seconds);
    }
}
