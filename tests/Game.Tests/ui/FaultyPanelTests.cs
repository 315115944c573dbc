using Plume;
using Stages;

namespace Game.Tests.ui;

/// <summary>A fault on a screen is reported once, with the panel and the object, and the rest of the screen works.</summary>
public class FaultyPanelTests : ScriptedPanelTest
{
    private const string Buttons = """
        <Object name='Btn_Bad'><HitArea /><ButtonExtension /><UIBtn /></Object><Object name='Btn_Good'><HitArea /><ButtonExtension /><UIBtn /></Object>
        """;

    [Theory]
    [InlineData("", "function Functions.Lamp_Btn_Bad_Click() View.Txt_None:SetText('') end", "'Lamp' fails at Lamp_Btn_Bad_Click: UILamp/UILampLuaBehaviour.lua:2: .*SetText")]
    [InlineData("", "function Behaviour.update() error('no oil') end", "'Lamp' fails at update: UILamp/UILampLuaBehaviour.lua:2: no oil")]
    [InlineData("<Object name='Btn_Bare' />", "", "'Lamp' lacks the UIBtn of 'Btn_Bare'")]
    [InlineData("<Object name='Img_Lost'><Image /><UIImg resPath='icons/lost' /></Object>", "", "'Lamp' lacks the Sprite 'icons/lost' at Lamp_Img_Lost")]
    [InlineData("<Object name='Txt_Lost'><Label /><UITxt _txtId='99' /></Object>", "", "no text 99 for Lamp_Txt_Lost")]
    public void A_fault_is_told_once(string parts, string script, string line)
    {
        Board.AddPanel("Lamp", Buttons + parts, script + "\nfunction Functions.Lamp_Btn_Good_Click() Tell('works') end");
        var panel = Open("Lamp");
        foreach (var button in panel.Owner.GetAllBelow<UIBtn>())
            button.BtnClick();
        Frames(3);
        Assert.Equal("works", Told());
        Assert.Matches(line, Assert.Single(Logged, said => said.Contains("Lamp")));
    }

    [Theory]
    [InlineData(null, "UILamp/UILampView")]
    [InlineData("if", "UILamp/UILampLuaBehaviour.lua:3: ")]
    public void A_panel_without_scripts_shows_what_its_template_has(string? script, string file)
    {
        if (script is null)
            PanelBoard.AddTemplate("UI/Lamp/Lamp", $"<Object name='Lamp'><LuaBehaviour />{Buttons}</Object>");
        else
            Board.AddPanel("Lamp", Buttons, script);
        var panel = Open("Lamp");
        Assert.Equal((true, 2), (panel.IsActive, panel.Owner.ChildCount));
        var said = Assert.Single(Logged);
        Assert.Contains("The panel 'Lamp' has no scripts: ", said);
        Assert.Contains(file, said);
        Board.AddPanel("Next", "", "function Behaviour.start() Tell('works') end");
        Open("Next");
        Assert.Equal("works", Told());
    }

    private static LuaBehaviour Open(string name)
    {
        var panels = (UIManager)CBus.Instance.GetManager("UIManager")!;
        panels.Open($"UI/{name}/{name}");
        Frames(3);
        return panels.GetPanel($"UI/{name}/{name}")!;
    }
}
