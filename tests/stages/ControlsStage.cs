namespace Stages;

/// <summary>Every control in every state. Those that are not marked with a state can be tried out.</summary>
public sealed class ControlsStage : Stage
{
    private const string Gold = "#ffcf73", Cream = "#fff4d6", Mist = "#b9c3e2", Plum = "#3a1a0e", Faint = "#a3abc6";

    protected override void OnCreated()
    {
        AddFlatCamera();
        var panel = AddPanel($"""
            <Object name="Ground" rect="center 1920 1080"><Backdrop /><Image sprite="battle/sky_night_lit" color="#3d4470" /></Object>
            <Object name="All" rect="center 1920 1080">
              {Group("Buttons", 40, 40, 900, 276, Buttons())}
              {Group("Choices", 40, 340, 438, 334, Choices())}
              {Group("Typing", 502, 340, 438, 334, Fields())}
              {Group("Sliders and bars", 40, 698, 900, 342, Sliders())}
              {Group("A list", 964, 40, 460, 1000, Rows())}
              {Group("A grid", 1448, 40, 432, 478, Cells())}
              {Group("Pictures", 1448, 542, 432, 498, Images())}
            </Object>
            """);
        foreach (var control in panel.GetAllBelow<Control>())
            Hold(control);
    }

    /// <summary>Keeps a control in the state that its name says.</summary>
    private static void Hold(Control control)
    {
        control.Interactable = !control.Name.StartsWith("Disabled", StringComparison.Ordinal);
        if (control.Name.StartsWith("Hovered", StringComparison.Ordinal) || control.Name.StartsWith("Pressed", StringComparison.Ordinal))
            control.OnPointer(PointerKind.Enter, PointerEvents.Pointer);
        if (control.Name.StartsWith("Pressed", StringComparison.Ordinal))
            control.OnPointer(PointerKind.Down, PointerEvents.Pointer);
        if (control is InputField { Name: "Focused" } field)
        {
            PointerEvents.Select(field);
            field.Choose(3, field.Text.Length);
        }
    }

    private static string Group(string title, int x, int y, int width, int height, string parts) => $"""
        <Object name="{title}" rect="left top {x} {y} {width} {height}">
          <Image sprite="ui/panel" kind="Sliced" />
          {Text(title, 26, 18, width - 52, 34, 24, Gold, isBold: true)}
          {parts}
        </Object>
        """;

    private static string Text(string text, float x, float y, float width, float height, int size, string color, bool isBold = false, string align = "Left") =>
        $"<Object name='Text' rect='left top {x} {y} {width} {height}'><Label text='{text}' size='{size}' color='{color}' isBold='{isBold}' align='{align}' catchesPointer='false' /></Object>";

    private static string Buttons()
    {
        string[] states = ["Normal", "Hovered", "Pressed", "Disabled"];
        return string.Concat(states.SelectMany((state, column) => new[] { "button", "button_blue" }.Select((picture, row) => $"""
            <Object name="{state}" rect="left top {26 + column * 214} {66 + row * 94} 200 72">
              <Image sprite="ui/{picture}" kind="Sliced" />
              <Button pressedSprite="ui/{picture}_pressed" disabledSprite="ui/{picture}_disabled" pressedPart="Label" hoverPart="Hover" />
              <Object name="Hover" rect="fill -10" active="false"><Image sprite="ui/{picture}_hover" kind="Sliced" catchesPointer="false" /></Object>
              <Object name="Label" rect="fill 0 6 0 0">
                <Label text="{state}" size="26" isBold="true" align="Middle" color="{(state == "Disabled" ? Faint : row == 0 ? Plum : Cream)}" catchesPointer="false" />
              </Object>
            </Object>
            """)));
    }

    private static string Choices()
    {
        string[] names = ["Snow", "Rain", "Fog"];
        var boxes = names.Select((name, row) => $"""
            <Object name="{(row == 2 ? "Disabled" : "Choice")}" rect="left top 26 {66 + row * 56} 190 48">
              <HitArea /><Toggle isOn="{(row != 1 ? "true" : "false")}" mark="Box/On" /><CanvasGroup alpha="{(row == 2 ? 0.45 : 1)}" />
              <Object name="Box" rect="left middle 36 36"><Image sprite="ui/checkbox" catchesPointer="false" /><Object name="On" rect="fill"><Image sprite="ui/checkbox_on" catchesPointer="false" /></Object></Object>
              {Text(name, 52, 0, 130, 48, 25, Cream)}
            </Object>
            """);
        var switches = names.Select((name, row) => $"""
            <Object name="{(row == 2 ? "Disabled" : "Switch")}" rect="left top 300 {66 + row * 56} 80 48">
              <HitArea /><Toggle isOn="{(row == 0 ? "true" : "false")}" mark="On" /><CanvasGroup alpha="{(row == 2 ? 0.45 : 1)}" />
              <Object name="Off" rect="fill 0 4"><Image sprite="ui/toggle_off" keepsAspect="true" catchesPointer="false" /></Object>
              <Object name="On" rect="fill 0 4"><Image sprite="ui/toggle_on" keepsAspect="true" catchesPointer="false" /></Object>
            </Object>
            """);
        // One of a group is always on.
        string[] pages = ["Cards", "Crew", "Train"];
        var tabs = pages.Select((name, column) => $"""
            <Object name="Tab" rect="left top {26 + column * 129} 246 127 58">
              <Image sprite="ui/tab" kind="Sliced" /><Toggle group="page" isOn="{(column == 1 ? "true" : "false")}" mark="On" />
              {Text(name, 0, 4, 127, 50, 24, Cream, true, "Middle")}
              <Object name="On" rect="fill"><Image sprite="ui/tab_selected" kind="Sliced" catchesPointer="false" />{Text(name, 0, 4, 127, 50, 24, Plum, true, "Middle")}</Object>
            </Object>
            """);
        return string.Concat(boxes.Concat(switches).Concat(tabs)) + "<Object name='Line' rect='left top 26 302 386 5'><Image color='#ffb93e' /></Object>";
    }

    private static string Fields()
    {
        (string Name, string Picture, string Text, string More)[] fields =
            [("Search", "input", "", ""), ("Focused", "input_focus", "Ferrow 42", ""), ("Wrong", "input_error", "Hzel", ""), ("Secret", "input", "lamplight", "isPassword='true'")];
        return string.Concat(fields.Select((field, row) => $"""
            <Object name="{field.Name}" rect="left top 26 {64 + row * 64} 386 54">
              <Image sprite="ui/{field.Picture}" kind="Sliced" />
              <InputField hoverSprite="ui/input_focus" label="Window/Text" caret="Window/Caret" mark="Window/Mark" placeholder="Hint" {field.More} />
              <Object name="Hint" rect="fill 18 0"><Label text="Search the luggage" size="25" align="Left" color="#7f89b4" catchesPointer="false" /></Object>
              <Object name="Window" rect="fill 18 0">
                <Mask />
                <Object name="Mark" rect="left middle 0 0 10 34"><Image color="#ffcf7350" catchesPointer="false" /></Object>
                <Object name="Text" rect="fill"><Label text="{field.Text}" size="25" align="Left" color="{Cream}" catchesPointer="false" /></Object>
                <Object name="Caret" rect="left middle 0 0 3 32"><Image color="{Gold}" catchesPointer="false" /></Object>
              </Object>
            </Object>
            """));
    }

    private static string Sliders()
    {
        string Slider(string name, int y, float value, string more = "") => $"""
            <Object name="{name}" rect="left top 40 {y} 400 40">
              <HitArea /><Slider fill="Track/Fill" handle="Track/Knob" value="{value}" {more} /><CanvasGroup alpha="{(name == "Disabled" ? 0.45 : 1)}" />
              <Object name="Track" rect="stretch middle 0 0 0 16">
                <Image sprite="ui/slider_track" kind="Sliced" catchesPointer="false" />
                <Object name="Fill" rect="fill 0 3"><Image sprite="ui/slider_fill" kind="Sliced" catchesPointer="false" /></Object>
                <Object name="Knob" rect="left middle -20 0 40 40"><Image sprite="ui/slider_knob" catchesPointer="false" /></Object>
              </Object>
            </Object>
            """;
        string[] fills = ["#8fdc76", "#f0563c", "#ffb93e", "#7fd0ff"];
        var bars = fills.Select((fill, row) => $"""
            <Object name="Bar" rect="left top 500 {76 + row * 40} 360 20">
              <Image sprite="ui/bar_back" kind="Sliced" />
              <Object name="Fill" rect="left top 3 3 {300 - row * 64} 14"><Image sprite="battle/boss_fill" kind="Sliced" color="{fill}" /></Object>
            </Object>
            """);
        var waits = new[] { "attack", "shield", "heal", "speed" }.Select((icon, column) => $"""
            <Object name="Wait" rect="left top {506 + column * 92} 240 76 76">
              <Image sprite="icons/{icon}" />
              <Object name="Left" rect="fill"><Image sprite="icons/{icon}" kind="Radial" fillAmount="{0.2f + column * 0.2f}" fillsClockwise="false" color="#0d1230d0" /></Object>
            </Object>
            """);
        return Slider("Speed", 80, 0.62f) + Slider("Steps", 136, 2, "maximum='5' isWhole='true'") + Slider("Disabled", 192, 0.4f)
            + Text("Drag the knobs. The second one knows whole numbers only.", 40, 250, 400, 70, 20, Mist) + string.Concat(bars) + string.Concat(waits);
    }

    private static string Rows()
    {
        (string Icon, string Name, string Line)[] things =
        [
            ("oil", "Lamp oil", "Burns slowly, smells of summer"), ("kettle", "Kettle", "Always nearly boiling"), ("map", "Map", "Ends where the light did"),
            ("bell", "Bell", "Once for stop, twice for go"), ("tickets", "Tickets", "To Ferrow, one way"), ("leaf", "Mint leaf", "Ilse grows it in a boot"),
            ("clock", "Clock", "Right twice a day"), ("mail", "Letter", "Forty years late"), ("lock", "Lock", "The key is in the tea tin"),
            ("star", "Star", "Fell off a cap"), ("wicks", "Wicks", "Trim them at dusk"), ("chair", "Armchair", "The cat’s, since Monday"),
        ];
        var rows = things.Select(thing => $"""
            <Object name="Row" rect="left top 0 0 396 92">
              <Image sprite="ui/panel_plain" kind="Sliced" />
              <Object name="Icon" rect="left middle 14 4 60 60"><Image sprite="icons/{thing.Icon}" catchesPointer="false" /></Object>
              {Text(thing.Name, 88, 10, 290, 34, 24, Cream, isBold: true)}{Text(thing.Line, 88, 44, 300, 28, 18, Mist)}
            </Object>
            """);
        return $"""
            <Object name="Window" rect="left top 20 62 400 912">
              <HitArea /><Mask softness="0 24 0 24" /><ScrollView content="Content" />
              <Object name="Content" rect="stretch top 0 0 0 100" pivot="0.5 1"><ListLayout gap="10" padding="0 12 0 12" fitsSelf="true" />{string.Concat(rows)}</Object>
            </Object>
            <Object name="Bar" rect="right top 16 74 14 888">
              <Image sprite="ui/scroll_track" kind="Sliced" /><Scrollbar view="../Window" handle="Handle" />
              <Object name="Handle" rect="fill"><Image sprite="ui/scroll_handle" kind="Sliced" catchesPointer="false" /></Object>
            </Object>
            """;
    }

    private static string Cells()
    {
        string[] icons = ["attack", "battle", "bed", "crew", "deck", "energy", "eye", "friends", "glims", "heal", "home", "journey", "lamp", "mark", "shop", "wave"];
        return $"<Object name='Cells' rect='left top 26 66 380 386'><GridLayout cellSize='88 88' gap='9 9' columns='4' />"
            + string.Concat(icons.Select(icon => $"<Object name='Cell'><Image sprite='ui/panel_plain' kind='Sliced' /><Object rect='center 0 4 64 64'><Image sprite='icons/{icon}' /></Object></Object>")) + "</Object>";
    }

    private static string Images()
    {
        (string Name, string Image)[] kinds =
        [
            ("Simple", "sprite='ui/panel_paper'"), ("Sliced", "sprite='ui/panel_paper' kind='Sliced'"), ("Tiled", "sprite='text/star' kind='Tiled'"),
            ("Filled", "sprite='cards/card_blue' kind='Filled' fillFrom='Bottom' fillAmount='0.6'"), ("Radial", "sprite='cards/card_red' kind='Radial' fillAmount='0.7'"), ("Fitted", "sprite='cards/card_green' keepsAspect='true'"),
        ];
        return string.Concat(kinds.Select((kind, index) => $"""
            <Object name="{kind.Name}" rect="left top {26 + index % 3 * 130} {66 + index / 3 * 208} 120 164"><Image {kind.Image} /></Object>
            {Text(kind.Name, 26 + index % 3 * 130, 232 + index / 3 * 208, 120, 30, 20, Mist, align: "Middle")}
            """));
    }
}
