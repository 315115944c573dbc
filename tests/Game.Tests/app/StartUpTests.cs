using Plume;

namespace Game.Tests.app;

/// <summary>Starts the game with its real content and plays its first screens without a window.</summary>
public class StartUpTests : StartedGameTest
{
    private static readonly Vector2 Journey = new(1600, 830);

    private static SceneObject Part(string panel, string path) => Panels.GetPanel(panel)!.Owner.Find("Group_Frame/" + path)!;

    private static void Click(SceneObject thing) => ClickAt(thing.Get<Graphic>()!.Canvas!.ToScreen(thing.Position));

    private static void ClickAt(Vector2 place)
    {
        Input.MovePointer(place.x, place.y);
        GameLoop.RunFor(0.1);
        Input.SetButton(0, true);
        GameLoop.RunFor(0.1);
        Input.SetButton(0, false);
        GameLoop.RunFor(0.1);
    }

    private static void Fill(string name, string phrase)
    {
        Part("UI/Login/Login", "Group_Form/InputField_Name").Get<InputField>()!.Text = name;
        Part("UI/Login/Login", "Group_Form/InputField_Phrase").Get<InputField>()!.Text = phrase;
        Click(Part("UI/Login/Login", "Group_Form/Btn_Board"));
    }

    private static string Shown(string panel, string path) => Part(panel, path).Get<Label>()!.Text;

    [Fact]
    public void One_click_changes_the_language_of_the_screen()
    {
        Assert.Equal("Board the train", Shown("UI/Login/Login", "Group_Form/Btn_Board/Txt_Label"));
        Click(Part("UI/Login/Login", "Btn_Language"));
        Assert.Equal("上车", Shown("UI/Login/Login", "Group_Form/Btn_Board/Txt_Label"));
        Assert.Equal("zh", Preferences.GetText("LanguageType"));
        Fill("", "");
        Assert.Contains("名字", Shown("UI/Login/Login", "Txt_Message"));
        Click(Part("UI/Login/Login", "Btn_Language"));
        Fill("", "");
        Assert.Contains("name", Shown("UI/Login/Login", "Txt_Message"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_new_conductor_boards_looks_around_and_signs_out()
    {
        Assert.True(Panels.IsPanelOpened("UI/Login/Login"), string.Join('\n', Logged));

        Fill("Hazel", "");
        Assert.Contains("pass phrase", Shown("UI/Login/Login", "Txt_Message"));
        Fill("Hazel", "lamp");
        GameLoop.RunFor(2);
        Assert.Equal("UI/MainUI/MainUI", Panels.GetCurrentPanelURL());
        Assert.Equal("Hazel", Shown("UI/MainUI/MainUI", "Group_Player/Txt_Name"));
        ClickAt(Journey);
        Assert.Contains("Ferrow", Shown("UI/MainUI/MainUI", "Group_Message/Txt_Message"));
        GameLoop.RunFor(5);
        Assert.False(Part("UI/MainUI/MainUI", "Group_Message").Active);

        Click(Part("UI/MainUI/MainUI", "Btn_Leave"));
        GameLoop.RunFor(2);
        Fill("Hazel", "oil");
        Assert.Contains("not the phrase", Shown("UI/Login/Login", "Txt_Message"));
        Assert.DoesNotContain("lamp", File.ReadAllText(Path.Combine(Home, "accounts.json")));
        AssertNothingFailed();
    }
}
