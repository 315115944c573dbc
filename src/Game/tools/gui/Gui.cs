/*
 * Draws widgets from plain calls and keeps their objects between frames. Draw makes the panel the
 * current place and runs the caller's code; each widget method then gets its object from Take,
 * fills it and lets Put position it. Groups replace the current place until they end. Input
 * arrives through events, waits in Clicked or Written, and is returned by the next call that draws
 * the same object.
 */
using Matrix4x4 = System.Numerics.Matrix4x4;

/// <summary>
/// An immediate-mode GUI for developers. Each call shows a widget and returns the user's input. The widgets are the game's own, and are
/// reused as long as the calls come in the same order.
/// </summary>
public static partial class Gui
{
    /// <summary>
    /// Buttons clicked since they were last drawn. ShowButton takes them out, so a click is
    /// reported once.
    /// </summary>
    private static readonly HashSet<SceneObject> Clicked = [];
    /// <summary>
    /// The latest text that the user typed into each field, until ShowField takes it.
    /// </summary>
    private static readonly Dictionary<SceneObject, string> Written = [];
    /// <summary>
    /// The group that receives the next widget. It is null before the first Draw, so widgets can
    /// only be shown from the action passed to Draw.
    /// </summary>
    private static GuiPlace _place = null!;

    /// <summary>
    /// Unlike the tints and the matrix, the skin isn't reset by Draw, so a changed style stays
    /// changed until someone restores it.
    /// </summary>
    public static GuiSkin Skin { get; } = new();

    /// <summary>Tints everything that is drawn.</summary>
    public static Color Color { get; set; } = Color.White;

    /// <summary>Tints backgrounds.</summary>
    public static Color BackgroundColor { get; set; } = Color.White;

    /// <summary>Tints texts.</summary>
    public static Color ContentColor { get; set; } = Color.White;

    /// <summary>Transforms everything that is drawn; the origin is the panel's upper left corner.</summary>
    public static Matrix4x4 Matrix { get; set; } = Matrix4x4.Identity;

    public static void Label(string text, params ReadOnlySpan<GuiOption> options) => ShowLabel(null, text, options);

    /// <summary>
    /// A widget with a given area is placed there and takes no room among the others.
    /// </summary>
    public static void Label(Rect area, string text) => ShowLabel(area, text, []);

    /// <returns>Whether it was clicked.</returns>
    public static bool Button(string text, params ReadOnlySpan<GuiOption> options) => ShowButton(null, text, Skin.Button, options);

    public static bool Button(Rect area, string text) => ShowButton(area, text, Skin.Button, []);

    /// <returns>Whether it is on now.</returns>
    public static bool Toggle(bool isOn, string text, params ReadOnlySpan<GuiOption> options) =>
        ShowButton(null, (isOn ? "● " : "○ ") + text, Skin.Toggle, options) != isOn;

    /// <returns>The text as it is now.</returns>
    public static string TextField(string text, params ReadOnlySpan<GuiOption> options) => ShowField(null, text, options);

    public static string TextField(Rect area, string text) => ShowField(area, text, []);

    /// <summary>Leaves a gap before the next widget.</summary>
    public static void Space(float units) => _place.Advance(_place.IsVertical ? new(0, units) : new(units, 0));

    internal static void Draw(SceneObject panel, Action draw)
    {
        (Color, BackgroundColor, ContentColor, Matrix) = (Color.White, Color.White, Color.White, Matrix4x4.Identity);
        _place = new(panel, null, Vector2.Zero, Skin.Find("Panel"), true, []);
        try
        {
            draw();
        }
        finally
        {
            // Groups are still open if the action threw or didn't end them. They are left without
            // being sized, and the exception, if there is one, goes on to the caller.
            while (_place.Outer is { } outer)
            {
                DropRest();
                _place = outer;
            }
            // If the panel had five widgets in the last frame and has three now, the last two are
            // removed here.
            DropRest();
        }
    }

    private static void ShowLabel(Rect? area, string text, ReadOnlySpan<GuiOption> options)
    {
        var thing = Take("Label", static parent =>
        {
            var made = new SceneObject("Label", parent);
            var label = made.Add<Label>();
            (label.Wraps, label.CatchesPointer) = (false, false);
            return made;
        });
        Put(thing, area, Write(thing.Get<Label>()!, text, Skin.Label), Skin.Label, options);
    }

    /// <summary>
    /// Returns whether the button was clicked since it was last drawn. Toggle compares this with
    /// its state, so a click turns true into false and false into true, and no click leaves it.
    /// </summary>
    private static bool ShowButton(Rect? area, string text, GuiStyle style, ReadOnlySpan<GuiOption> options)
    {
        var thing = Take("Button", static parent =>
        {
            var made = OriginPack.Load("OriginPack/UI/Common/ButtonBlue")!.Instantiate(parent);
            // Added only when the button is created, since a reused one keeps its handler.
            made.Get<Button>()!.Clicked += () => Clicked.Add(made);
            return made;
        });
        thing.Get<Image>()!.Color = Color * BackgroundColor;
        Put(thing, area, Write(thing.Find("Text")!.Get<Label>()!, text, style), style, options);
        return Clicked.Remove(thing);
    }

    private static string ShowField(Rect? area, string text, ReadOnlySpan<GuiOption> options)
    {
        var thing = Take("Field", static parent =>
        {
            var made = OriginPack.Load("OriginPack/UI/Common/Field")!.Instantiate(parent);
            made.Get<InputField>()!.Changed += written => Written[made] = written;
            return made;
        });
        // Typed text wins over the caller's for this call. The caller must pass the returned text
        // next time, or the field goes back to the old one.
        if (Written.Remove(thing, out var written))
            text = written;
        var field = thing.Get<InputField>()!;
        // Text that was just typed is already in the field, which is then left alone.
        if (field.Text != text)
            field.Set(text);
        thing.Get<Image>()!.Color = Color * BackgroundColor;
        Put(thing, area, new(260, Skin.TextField.FontSize), Skin.TextField, options);
        return text;
    }

    /// <summary>
    /// The text and font size must be set before the label is measured.
    /// </summary>
    private static Vector2 Write(Label label, string text, GuiStyle style)
    {
        (label.Text, label.Size, label.Align, label.Color) = (text, style.FontSize, style.Align, Color.FromBits(0xfff4d6ff) * Color * ContentColor);
        return label.UnwrappedSize;
    }

    /// <summary>Reuses the last frame's widget if it is of the same kind and its sprites are still loaded; otherwise creates one.</summary>
    private static SceneObject Take(string kind, Func<SceneObject, SceneObject> make)
    {
        // Widgets are matched by their order in the group. If a label and a button become a label,
        // a field and a button, the old button is destroyed for the field, and a new button is
        // made.
        var index = _place.Count++;
        if (_place.Owner.Child(index) is { } known)
        {
            if (known.Name == kind && (known.Get<Image>()?.Sprite is not { } sprite || Alive(sprite.Texture)))
                return known;
            // Removed at once, so that the new widget can take its index.
            known.DestroyNow();
        }
        // The name is set to the kind, because the next frame compares it to decide on reuse.
        var made = make(_place.Owner);
        (made.Name, made.SiblingIndex) = (kind, index);
        var rect = made.Rect!;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(0, 1);
        return made;
    }

    /// <summary>
    /// Padding enlarges the widget, overflow only what is drawn, and margin only the room taken.
    /// With content of 100 by 20 and totals of 10 by 6, 4 by 4 and 8 by 4 for these, 114 by 30 is
    /// drawn and the place advances by 118 by 30.
    /// </summary>
    private static void Put(SceneObject thing, Rect? area, Vector2 content, GuiStyle style, ReadOnlySpan<GuiOption> options)
    {
        var size = area?.Size ?? GuiOption.Apply(content + style.Padding.Size, options);
        thing.Rect!.Size = size + style.Overflow.Size;
        var corner = area?.Min ?? _place.Next + new Vector2(style.Margin.Left, style.Margin.Top);
        _place.Put(thing, corner - new Vector2(style.Overflow.Left, style.Overflow.Top), Matrix);
        if (area is null)
            _place.Advance(size + style.Margin.Size);
    }

    /// <summary>
    /// Removes the widgets that weren't drawn again. The loop relies on DestroyNow taking the child
    /// out at once, so that the next one moves to the same index.
    /// </summary>
    private static void DropRest()
    {
        while (_place.Owner.Child(_place.Count) is { } old)
            old.DestroyNow();
    }
}
