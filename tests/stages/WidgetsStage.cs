using Plume;

namespace Stages;

/// <summary>The widgets that no other stage shows: links, something to carry, a list in a bend, a name, bars that dance, stops, a land to look over, and steps.</summary>
public sealed class WidgetsStage : PanelStage
{
    private const int Things = 12;

    private const string Script = """
        local function Say(words) return function() View.Group_Links.Txt_Said:SetText(words) end end

        function Functions.Widgets_Group_Carry_Drag_Here_OnDrag()
          local lamp = View.Group_Carry.RawImg_Harbour
          lamp:SetPosition(CS.TweenTools.ScreenPointToWorldPointInRectangle(lamp.Owner, nil))
        end

        -- The script itself says where each thing lies.
        function Functions.Widgets_Group_Bend_CustomScrollGrid_Things_SetGrid()
          local things = View.Group_Bend.CustomScrollGrid_Things.grid
          for index = 1, #things do
            local down = 100 * (index - 1)
            local bend = math.sin((down - things.self.currentPosXOrY) / 390 * math.pi)
            things[index].self:SetAnchoredPosition(CS.Engine.Vector2(20 + 250 * math.max(0, bend), -down))
          end
        end

        local answers = { [0] = "That is a name.", "Not with that sign.", "Rather short.", "Rather long." }

        local function CheckName() View.Group_Name.Txt_Answer:SetText(answers[View.Group_Name.InputField_Name.self:CheckText(12)]) end

        function Functions.Widgets_Group_Stops_Slider_Steam_Slider(_, value)
          View.Group_Stops.Txt_Steam:SetText(string.format("%d %%", math.floor(value * 100 + 0.5)))
        end

        local function Walk()
          local steps = View.Group_Steps
          steps.Txt_Way:SetText("On the way ...")
          steps.Map_Way:RunTween(steps.Img_Way.Owner, 0.5, 5, 1, function() steps.Txt_Way:SetText("There.") end)
          steps.Map_Way:RunTween(steps.Img_Lamp.Img, 1, 1, 2.5, nil)
        end

        Functions.Widgets_Group_Steps_Btn_Walk_Click = Walk

        function Behaviour.start()
          View.Group_Links.Txt_Links:SetTextCallback("Ask <a href=0>the conductor</a>, who knows, or pull <a href=1>the cord</a>, which is quicker.",
            { Say("She says half past."), Say("Please don't.") })
          View.Group_Bend.CustomScrollGrid_Things.self:UpdateGridWidthOrHeight(1200)
          Functions.Widgets_Group_Bend_CustomScrollGrid_Things_SetGrid()
          View.Group_Name.InputField_Name.self:OnValueChange(CheckName)
          View.Group_Stops.Slider_Steam.self:SetSliderValue(0.4)
          Walk()
        end
        """;

    private static readonly (string Name, string Title, string Parts)[] Boxes =
    [
        ("Links", "Links", $"""
            <Object name="Txt_Links" rect="stretch top 26 90 26 160"><HyperlinkText size="25" color="#fff4d6" align="TopLeft" /><UITxt /></Object>
            {Line("Txt_Said", "", 190)}
            <Object name="Conductor" rect="center bottom 0 57 180 180"><Image sprite="faces/wren" material="UI/Common/Round" catchesPointer="false" /></Object>
            <Object name="Ring" rect="center bottom 0 36 222 222"><Image sprite="ui/portrait_ring" catchesPointer="false" /></Object>
            """),
        ("Carry", "Something to carry", """
            <Object name="Hint" rect="stretch bottom 26 30 26 40"><Label text="Drag it anywhere." size="22" color="#b9c3e2" align="Left" catchesPointer="false" /></Object>
            <Object name="RawImg_Harbour" rect="center 320 180"><RawImage catchesPointer="false" /><UIRawImg resPath="scene/harbour_lit_far" isTexture="false" /></Object>
            <Object name="Drag_Here" rect="fill 14 14 14 80"><DragGraphicExtension /><UIDrag /></Object>
            """),
        ("Bend", "A list in a bend", $"""
            <Object name="CustomScrollGrid_Things" rect="fill 14 20 14 80">
              <UICustomScrollGrid cellSize="90 90" />
              <ScrollView content="Viewport/Grid" viewport="Viewport" />
              <Object name="Viewport" rect="fill">
                <HitArea /><Mask softness="0 16 0 16" />
                <Object name="Grid" rect="stretch top 0 0 0 400" pivot="0.5 1">
                  <Object name="Item" rect="left top 90 90" pivot="0 1" repeat="{Things}">
                    <UIGroup />
                    <Object name="Img_Icon" rect="center 80 80"><Image catchesPointer="false" /><UIImg resPath="icons/lamp" /></Object>
                  </Object>
                </Object>
              </Object>
            </Object>
            """),
        ("Name", "A name", $"""
            <Use template="UI/Common/Field" name="InputField_Name" rect="stretch top 26 100 26 64"><UIInputField custom="CharLimit" /></Use>
            {Line("Txt_Answer", "Two bytes to twelve", 180)}
            <Object name="Letter" rect="center bottom 0 56 160 160"><Image sprite="items/postcard" catchesPointer="false" /></Object>
            """),
        ("Bars", "Bars that dance", $"""
            <Object name="Sound_Music"><UISound resPath="sound/music/title" /></Object>
            <Object name="VisualMusic_Bars" rect="stretch bottom 35 50 35 10">
              <GridLayout cellSize="12 10" gap="6 0" />
              <UIVisualMusic maxHeight="300" />
              <Object name="Bar" repeat="21" pivot="0.5 0"><Image color="#ffb93e" catchesPointer="false" /></Object>
            </Object>
            """),
        ("Stops", "Stops", $"""
            <Use template="UI/Common/Slider" name="Slider_Steam" rect="stretch top 40 120 40 56"><UISlider sliderType="Engine" values="0 0.25 0.5 0.75 1" scrollTime="0.25" /></Use>
            {Line("Txt_Steam", "", 180)}
            <Object name="Engine" rect="center bottom 0 44 300 230"><Image sprite="train/engine" keepsAspect="true" catchesPointer="false" /></Object>
            """),
        ("Land", "The land, but for its edges", """
            <Object name="View" rect="fill 24 34 24 76">
              <UIScrollView xLimitMin="0.2" xLimitMax="0.8" />
              <ScrollView content="Window/Land" viewport="Window" horizontal="true" vertical="false" />
              <Object name="Window" rect="fill">
                <HitArea /><Mask />
                <Object name="Land" rect="left top 1600 390" pivot="0 1">
                  <Image sprite="scene/harbour_lit_far" catchesPointer="false" />
                </Object>
              </Object>
            </Object>
            """),
        ("Steps", "Steps", $"""
            <Object name="Map_Way"><UIMap /></Object>
            <Object name="Img_Way" rect="left top 26 110 390 24" pivot="0 0.5"><Image color="#ffb93e" catchesPointer="false" /><UIImg /></Object>
            <Object name="Img_Lamp" rect="center middle 0 -20 130 130"><Image kind="Filled" catchesPointer="false" /><UIImg resPath="icons/lamp" /></Object>
            {Line("Txt_Way", "", 150)}
            <Use template="UI/Common/ButtonBlue" name="Btn_Walk" rect="center bottom 0 30 240 72"><Object name="Txt_Label"><Label text="Again" /></Object></Use>
            """),
    ];

    protected override void OnCreated()
    {
        base.OnCreated();
        var panel = Board.Open("Widgets", Place + string.Concat(Boxes.Select(Box)), Script);
        panel.LoadDefaultRes();
        panel.Owner.GetBelow<UISound>()!.Play();
        panel.Owner.GetBelow<UIVisualMusic>()!.Visual(panel.Owner.GetBelow<AudioSource>());
    }

    private static string Box((string Name, string Title, string Parts) box, int index) => $"""
        <Object name="Group_{box.Name}" rect="center {index % 4 * 466 - 699} {256 - index / 4 * 512} 442 488">
          <UIGroup /><Image sprite="ui/panel" kind="Sliced" />
          <Object name="Title" rect="stretch top 26 22 26 40"><Label text="{box.Title}" size="24" isBold="true" color="#ffcf73" align="Left" catchesPointer="false" /></Object>
          {box.Parts}
        </Object>
        """;

    private static string Line(string name, string text, int y) =>
        $"""<Object name="{name}" rect="stretch top 26 {y} 26 40"><Label text="{text}" size="22" color="#b9c3e2" align="Left" catchesPointer="false" /><UITxt /></Object>""";
}
