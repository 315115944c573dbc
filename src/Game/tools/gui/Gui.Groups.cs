// Groups arrange the widgets between their beginning and their end: one below the other, or side by side.
public static partial class Gui
{
    private const float BarWidth = 12;

    /// <summary>Begins a group in a given area of the panel, with an optional title.</summary>
    public static void BeginArea(Rect area, string content = "", GuiStyle? style = null)
    {
        // Begin makes the new group the current place, so a title becomes the first widget inside
        // it.
        Begin("Area", area, style ?? Skin.Find("Area"), true, [], isCut: true);
        if (content != "")
            Label(content);
    }

    /// <summary>
    /// Ends the innermost group, whatever its kind, as the other End methods do. Calls must
    /// therefore be nested in the reverse order of their beginnings.
    /// </summary>
    public static void EndArea() => End();

    /// <summary>Begins a group in a given area of the panel, which clips its widgets.</summary>
    public static void BeginGroup(Rect area) => Begin("Group", area, Skin.Find("Group"), true, [], isCut: true);

    public static void EndGroup() => End();

    /// <summary>
    /// The options take effect in End, when the size of the widgets inside is known.
    /// </summary>
    public static void BeginHorizontal(GuiStyle? style = null, params GuiOption[] options) => Begin("Row", null, style ?? Skin.Find("Row"), false, options, isCut: false);

    public static void EndHorizontal() => End();

    public static void BeginVertical(GuiStyle? style = null, params GuiOption[] options) => Begin("Column", null, style ?? Skin.Find("Column"), true, options, isCut: false);

    public static void EndVertical() => End();

    /// <summary>Begins a scroll view.</summary>
    /// <param name="position">The scroll position that the call in the last frame has returned.</param>
    /// <returns>The present scroll position.</returns>
    public static Vector2 BeginScrollView(Vector2 position, bool alwaysShowHorizontal = false, bool alwaysShowVertical = false, GuiStyle? style = null, params GuiOption[] options)
    {
        var outer = _place;
        // The view is reused between frames, and so its content keeps the scroll position.
        var view = Take("View", MakeView);
        var content = view.Get<ScrollView>()!.Content!;
        var corner = outer.Next;
        // Without options, a view is 400 wide and 300 high, however large its content is.
        var size = GuiOption.Apply(new(400, 300), options);
        view.Rect!.Size = size;
        outer.Put(view, corner, Matrix);
        // The widgets of this frame aren't drawn yet, so the bars depend on the content size that
        // End stored in the last frame.
        ShowBar(view, "Across", alwaysShowHorizontal || content.Width > size.x);
        ShowBar(view, "Up", alwaysShowVertical || content.Height > size.y);
        var last = view.Get<GuiScroll>()!;
        // The view scrolls only if the caller passes another position than was returned.
        if (position != last.Told)
            content.AnchoredPosition = new(-position.x, position.y);
        // Widgets now go into the content, not the view. View is set so that End can tell the size
        // of the window from that of its content.
        _place = new(content.Owner, outer, outer.Origin + corner, style ?? Skin.Find("View"), true, options) { View = view };
        // Content moves against the scroll direction, and only x changes its sign: content at
        // (-30, 50) is returned as (30, 50).
        return last.Told = new(-content.AnchoredPosition.x, content.AnchoredPosition.y);
    }

    public static void EndScrollView() => End();

    /// <summary>
    /// Opens a group as a child of the current place and makes it the current place. The outer
    /// place is kept in the new one, and End returns to it.
    /// </summary>
    private static void Begin(string kind, Rect? area, GuiStyle style, bool isVertical, GuiOption[] options, bool isCut)
    {
        var outer = _place;
        var thing = Take(kind, parent =>
        {
            var made = new SceneObject(kind, parent);
            made.Add<Image>().CatchesPointer = false;
            if (isCut)
                made.Add<Mask>();
            return made;
        });
        // Set in each frame, since a reused group may have another style or tint than before.
        thing.Get<Image>()!.Color = style.Ground * Color * BackgroundColor;
        var corner = area?.Min ?? outer.Next;
        outer.Put(thing, corner, Matrix);
        if (area is { } fixedArea)
            options = [GuiOption.Width(fixedArea.width), GuiOption.Height(fixedArea.height)];
        // A group with a given area is marked as fixed, so that End doesn't move the outer place
        // past it.
        _place = new(thing, outer, outer.Origin + corner, style, isVertical, options) { IsFixed = area is not null };
    }

    private static void End()
    {
        // Must come before the outer place is restored, because it removes leftover widgets from
        // the current one.
        DropRest();
        var (ended, size) = (_place, _place.Used + new Vector2(_place.Style.Padding.Right, _place.Style.Padding.Bottom));
        // Only the panel's own place has no outer one, so one End too many throws here and leaves
        // the place as it was.
        _place = ended.Outer ?? throw new InvalidOperationException("A group ends that has not begun.");
        // Options change the size of a plain group. The content of a scroll view keeps its full
        // size, as its options were already applied to the view.
        ended.Owner.Rect!.Size = ended.View is null ? size = GuiOption.Apply(size, ended.Options) : size;
        // The outer place moves on by the size of the view, not of its content; otherwise a long
        // list would push the next widgets far away.
        if (!ended.IsFixed)
            _place.Advance(ended.View?.Rect!.Size ?? size);
    }

    private static SceneObject MakeView(SceneObject parent)
    {
        var view = new SceneObject("View", parent);
        view.Add<HitArea>();
        view.Add<Mask>();
        view.Add<GuiScroll>();
        var content = new SceneObject("Content", view).Add<RectLayout>();
        // Keeps the content at the upper left corner, which the conversion of scroll positions in
        // BeginScrollView relies on.
        content.AnchorMin = content.AnchorMax = content.Pivot = new(0, 1);
        var scroll = view.Add<ScrollView>();
        (scroll.Content, scroll.Horizontal) = (content, true);
        // BeginScrollView finds the bars by these names.
        AddBar(scroll, "Across", isVertical: false);
        AddBar(scroll, "Up", isVertical: true);
        return view;
    }

    private static void AddBar(ScrollView view, string name, bool isVertical)
    {
        var bar = new SceneObject(name, view.Owner);
        bar.Add<Image>().Color = Color.FromBits(0x0d1230ff);
        var track = bar.Rect!;
        // The anchors stretch the bar along one edge, and the zero in SizeDelta adds nothing to
        // that length. An upright bar spans the full height and is 12 wide; the other spans the
        // full width and is 12 high.
        track.AnchorMin = isVertical ? new(1, 0) : Vector2.Zero;
        track.AnchorMax = isVertical ? Vector2.One : new(1, 0);
        track.Pivot = new(1, 0);
        track.SizeDelta = isVertical ? new(BarWidth, 0) : new(0, BarWidth);
        track.AnchoredPosition = Vector2.Zero;
        var handle = new SceneObject("Handle", bar);
        var face = handle.Add<Image>();
        (face.Color, face.CatchesPointer) = (Color.FromBits(0xffcf73ff), false);
        handle.Rect!.Fill();
        var scrollbar = bar.Add<Scrollbar>();
        (scrollbar.View, scrollbar.Handle, scrollbar.IsVertical) = (view, handle.Rect, isVertical);
    }

    private static void ShowBar(SceneObject view, string name, bool isShown) => view.Find(name)!.SetActive(isShown);

    /// <summary>Stores the scroll position that was returned to the caller.</summary>
    private sealed class GuiScroll : Component
    {
        /// <summary>
        /// Starts at zero, so a caller that first passes (0, 80) scrolls a new view there, while
        /// one that passes zero leaves it alone.
        /// </summary>
        public Vector2 Told;
    }
}
