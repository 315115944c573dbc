using Plume;
using Stages;

namespace Game.Tests.ui;

public class TemplateWidgetTests : ScriptedPanelTest
{
    private const string Parts = """
        <Object name="Group_Reward">
          <UIGroup />
          <Object name="Prefab_Things"><UITemplate resPath="UI/Test/Things" useLuaTable="true" /></Object>
        </Object>
        """;

    private const string Script = """
        function Functions.Group_Reward_Prefab_Btn003_Click(button, text) Tell('three', text) end
        function Functions.Group_Reward_Prefab_Btn011_Click() Tell('clue') end
        function Behaviour.awake() View.Group_Reward.Prefab_Things.self:LoadDefaultRes() end
        function Look()
          local things = View.Group_Reward.Prefab_Things.Group_CommonTable
          things.Group_Head.Txt_Title:SetText('found')
          return things.StaticGrid_Stars.grid[2].self, things.Prefab_Inner
        end
        """;

    public TemplateWidgetTests()
    {
        PanelBoard.AddTemplate("UI/Test/Things", """
            <Object name="Things">
              <UIGroup />
              <Object name="Group_Head"><UIGroup /><Object name="Txt_Title"><Label /><UITxt /></Object></Object>
              <Object name="Btn_3"><ButtonExtension /><UIBtn /></Object>
              <Object name="Btn_Frame"><Object name="Btn_7"><ButtonExtension /><UIBtn /></Object></Object>
              <Object name="Btn_ClueBG"><ButtonExtension /><UIBtn /></Object>
              <Object name="StaticGrid_Stars"><UIStaticGrid /><Object name="Star" repeat="2"><UIGroup /></Object></Object>
              <Object name="Prefab_Inner"><UITemplate resPath="UI/Test/Inner" useLuaTable="true" /></Object>
            </Object>
            """);
        PanelBoard.AddTemplate("UI/Test/Inner", """<Object name="Inner"><UIGroup /><Object name="Img_Icon"><Image /><UIImg resPath="icons/lamp" /></Object></Object>""");
    }

    private static UITemplate Widget(LuaBehaviour panel) => panel.Owner.GetBelow<UITemplate>()!;

    [Fact]
    public void The_panel_reaches_the_copys_widgets_and_answers_its_buttons()
    {
        var panel = Open("Gift", Parts, Script);
        var found = Board.Lua.Run("return Look()");
        Assert.Equal("Star_002", ((UIGroup)found[0]!).Name);
        Assert.Equal("found", panel.Owner.GetBelow<Label>()!.Text);
        foreach (var button in panel.Owner.GetAllBelow<UIBtn>())
            button.BtnClick();
        Assert.Equal("three , clue", Told());
        panel.HotFix();
        Assert.Equal("Star_002", ((UIGroup)Board.Lua.Run("return Look()")[0]!).Name);
        foreach (var button in panel.Owner.GetAllBelow<UIBtn>())
            button.BtnClick();
        Assert.Equal("three , clue", Told());
        Assert.DoesNotContain(Logged, line => !line.StartsWith("Log"));
    }

    [Fact]
    public void Pictures_in_nested_templates_stay_as_long_as_the_panel()
    {
        var panel = Open("Gift", Parts, Script);
        Board.Resources.resloader!.GCImmediate();
        var icon = panel.Owner.GetBelow<UIImg>()!;
        Assert.Same(panel, icon.root);
        Assert.True(icon.Img!.Sprite is { IsUsable: true });
        Board.Resources.ReleaseGCKey(panel);
        Board.Resources.resloader!.GCImmediate();
        Assert.False(icon.Img.Sprite is { IsUsable: true });
    }

    [Fact]
    public void One_copy_shows_at_a_time()
    {
        var widget = Widget(Open("Gift", Parts, Script));
        var first = widget.Owner.Children[0];
        widget.SetData("UI/Test/Things");
        Assert.Same(first, widget.Owner.Children[0]);
        widget.SetData("UI/Test/Gone");
        Assert.Equal(0, widget.Owner.ChildCount);
        widget.ReleaseRes();
        widget.LoadDefaultRes();
        Assert.Equal("Things(Clone)", Assert.Single(widget.Owner.Children).Name);
        Assert.False(Alive(first));
    }
}
