/*
 * Shows the same rules in two languages on paper, signs that stand in the world, and a line that
 * types itself again and again. OnCreated sets the icon lookup, builds the panel, fills _signs
 * through AddSign and starts Type last, when _typed has been found. OnFrame picks signs by their
 * position in the list: the first two stand still and the rest jump, so the order of the AddSign
 * calls matters.
 */
namespace Stages;

/// <summary>Texts in English and Chinese: tags, icons, sizes, outlines and shadows, lines that break, and signs that stand in the world.</summary>
public sealed class TextStage : Stage
{
    private const string English = """
        <size=40><b>The Lamplighter’s Rules</b></size>
        <size=14> </size>
        <color=#9c2f1c><b>1.</b></color> Light goes first. You come second, with the kettle.
        <color=#9c2f1c><b>2.</b></color> Never count <i>motes</i>. They count back.
        <color=#9c2f1c><b>3.</b></color> A full lamp costs <sprite=oil> <b>120</b>; an empty one the night.
        <color=#9c2f1c><b>4.</b></color> If the bell rings <color=#2f6b8f>twice</color>, go. <color=#2f6b8f>Three times</color> isn’t ours.
        <color=#9c2f1c><b>5.</b></color> Whoever reads this far <b>trims the wicks</b>.
        """;

    private const string Chinese = """
        <size=40><b>点灯人守则</b></size>
        <size=14> </size>
        <color=#9c2f1c><b>一</b></color>　灯走在前面。你提着水壶，走在后面。
        <color=#9c2f1c><b>二</b></color>　不要去数飞蛾，它们也会数你。
        <color=#9c2f1c><b>三</b></color>　点满一盏灯要 <sprite=oil> <b>120</b>，灯空了，要赔上一整夜。
        <color=#9c2f1c><b>四</b></color>　铃响<color=#2f6b8f>两声</color>就出发。响<color=#2f6b8f>三声</color>，那不是我们的铃。
        <color=#9c2f1c><b>五</b></color>　读到这儿的人，负责<b>剪灯芯</b>。
        """;

    private readonly List<TextRenderer> _signs = [];
    private Label _typed = null!;

    protected override void OnCreated()
    {
        // The lookup is static, so it is not bound to this stage's labels; the name oil leads to
        // the picture text/oil.
        Label.FindIcon = static name => Pictures.Find("text/" + name);
        AddFlatCamera();
        Places.Add("harbour_lit");
        Places.AddVignette(25);
        var panel = AddPanel($"""
            <Object name="All" rect="center 1920 1080">
            {Page("left top 120 240 800 400", English)}
            {Page("right top 120 240 800 400", Chinese)}
            <Object name="Typed" rect="center bottom 0 60 1100 72">
              <Image sprite="ui/panel_plain" kind="Sliced" />
              <Object name="Text" rect="fill 40 8 40 0"><Label size="28" align="Left" color="#fff4d6" /></Object>
            </Object>
            </Object>
            """);
        _typed = panel.Find("All/Typed/Text")!.Get<Label>()!;
        AddSign("Harbour light", 480, 120, 0.75f, 0xffcf73ff);
        AddSign("港口的灯", 1440, 120, 0.75f, 0xffcf73ff);
        AddSign("148", 700, 800, 0.6f, 0xffe07aff);
        AddSign("暴击 320", 1220, 800, 0.6f, 0xff9d6bff);
        AddSign("+60", 960, 800, 0.45f, 0x9be08aff);
        Type();
    }

    protected override void OnFrame()
    {
        for (var index = 2; index < _signs.Count; index++)
        {
            // A number jumps up, stays a little, and goes.
            var share = (float)((Clock.Now + index * 0.5) % 1.6 / 1.6);
            // Grows from 0.6 to 1.08 at a share of 0.12, where both halves meet, and settles at 1
            // from 0.28 on.
            _signs[index].Owner.LocalScale = Vector3.One * (share < 0.12f ? 0.6f + share * 4 : 1.08f - MathF.Min(0.08f, (share - 0.12f) * 0.5f));
            // A design y of 800 lies at -2.6, so a number given another y would still start here;
            // only its x is kept.
            _signs[index].Owner.LocalPosition = _signs[index].Owner.LocalPosition with { y = -2.6f + share * 0.6f };
            // Stays full up to a share of 0.75 and then fades to nothing.
            _signs[index].Color = _signs[index].Color.WithAlpha(Math.Clamp((1 - share) * 4, 0, 1));
        }
    }

    /// <summary>
    /// The text goes into an attribute, so it must hold no straight double quote. The ampersand is
    /// replaced first, or those in the later replacements would be escaped again; line breaks
    /// become character references because XML reads raw ones in an attribute as spaces.
    /// </summary>
    private static string Page(string rect, string text) => $"""
        <Object name="Page" rect="{rect}">
          <Image sprite="ui/panel_paper" kind="Sliced" />
          <Object name="Text" rect="fill 56 40 56 36">
            <Label size="28" color="#2b2440" align="TopLeft" text="{text.Trim().Replace("&", "&amp;").Replace("<", "&lt;").Replace("\n", "&#10;")}" />
          </Object>
        </Object>
        """;

    /// <summary>
    /// Outline and shadow are shares of the size, so signs of different sizes keep one look: 0.75
    /// gets an outline of 0.09.
    /// </summary>
    private void AddSign(string text, float x, float y, float size, uint color)
    {
        var sign = new SceneObject(text) { LocalPosition = At(x, y) }.Add<TextRenderer>();
        (sign.Text, sign.Size, sign.IsBold, sign.OutlineWidth) = (text, size, true, size * 0.12f);
        sign.Color = Color.FromBits(color);
        (sign.ShadowOffset, sign.SortingOrder) = (new(size * 0.04f, -size * 0.1f), 30);
        _signs.Add(sign);
    }

    /// <summary>
    /// Each finished line asks for the next run after a wait of 3, so the typing repeats without
    /// help from OnFrame.
    /// </summary>
    private void Type()
    {
        const string Line = "Wren: <b>Kettle’s on.</b> Where to?　<color=#ffcf73>鹪鹩：水开了，去哪儿？</color>";
        _typed.Type(Line, 3).OnComplete(() => Tweens.After(3, Type, _typed));
    }
}
