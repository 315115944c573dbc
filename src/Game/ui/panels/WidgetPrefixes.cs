namespace Plume;

/// <summary>Finds an object's widget by the prefix of its name, which ends at the first "_".</summary>
internal static class WidgetPrefixes
{
    private static readonly Dictionary<string, (Type Kind, WidgetUse Use)> Kinds = new()
    {
        ["StaticGrid"] = (typeof(UIStaticGrid), WidgetUse.Bind | WidgetUse.Load | WidgetUse.Release),
        ["ScrollGrid"] = (typeof(UIScrollGrid), WidgetUse.Bind | WidgetUse.Load | WidgetUse.Release),
        ["NewScrollGrid"] = (typeof(UIScrollGridNew), WidgetUse.Bind | WidgetUse.Load | WidgetUse.Release),
        ["Page"] = (typeof(UIPage), WidgetUse.Bind | WidgetUse.Load | WidgetUse.Release),
        ["NewPage"] = (typeof(UIPageNew), WidgetUse.Bind),
        ["Group"] = (typeof(UIGroup), WidgetUse.Bind | WidgetUse.Load | WidgetUse.Release),
        ["Txt"] = (typeof(UITxt), WidgetUse.Bind | WidgetUse.Load | WidgetUse.Release),
        ["TextIcon"] = (typeof(UITextIcon), WidgetUse.Bind),
        ["CardCost"] = (typeof(UICardCost), WidgetUse.Bind | WidgetUse.Load | WidgetUse.Release),
        ["RawImg"] = (typeof(UIRawImg), WidgetUse.All),
        ["Map"] = (typeof(UIMap), WidgetUse.Clear),
        ["InputField"] = (typeof(UIInputField), WidgetUse.All),
        ["Video"] = (typeof(UIVideo), WidgetUse.All),
        ["VisualMusic"] = (typeof(UIVisualMusic), WidgetUse.All),
        ["BtnPolygon"] = (typeof(UIBtn), WidgetUse.Load | WidgetUse.Release),
        ["Skel"] = (typeof(UISkel), WidgetUse.All),
        ["SkelAnimation"] = (typeof(UISkelAnimation), WidgetUse.All),
        ["SkelSecondMode"] = (typeof(UISkelSecondMode), WidgetUse.Bind | WidgetUse.Release),
        ["Sound"] = (typeof(UISound), WidgetUse.All),
        ["Btn"] = (typeof(UIBtn), WidgetUse.All),
        ["Prefab"] = (typeof(UITemplate), WidgetUse.Bind | WidgetUse.Release | WidgetUse.Clear),
        ["Img"] = (typeof(UIImg), WidgetUse.All),
        ["SoftMask"] = (typeof(UISoftMask), WidgetUse.All),
        ["Sprite"] = (typeof(UISprite), WidgetUse.All),
    };

    // Every walk looks up the prefix of every object, so this must not allocate strings.
    private static readonly Dictionary<string, (Type Kind, WidgetUse Use)>.AlternateLookup<ReadOnlySpan<char>> ByPrefix = Kinds.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>The object's widget, if the prefix of its name allows this use; null otherwise, and if the widget is missing.</summary>
    public static UIBase? Find(SceneObject thing, WidgetUse use) =>
        KindOf(thing) is { } kind && kind.Use.HasFlag(use) ? thing.Get(kind.Kind) as UIBase : null;

    /// <summary>The type of the widget that scripts expect because of the object's name, or null.</summary>
    public static Type? Promised(SceneObject thing) => KindOf(thing) is { } kind && kind.Use.HasFlag(WidgetUse.Bind) ? kind.Kind : null;

    private static (Type Kind, WidgetUse Use)? KindOf(SceneObject thing)
    {
        var end = thing.Name.IndexOf('_');
        return end > 0 && ByPrefix.TryGetValue(thing.Name.AsSpan(0, end), out var kind) ? kind : null;
    }

    /// <summary>Runs an action for each widget with this use from an object down, parents before children.</summary>
    public static void Walk(SceneObject thing, WidgetUse use, Action<UIBase> action)
    {
        if (Find(thing, use) is { } widget)
            action(widget);
        for (var index = 0; index < thing.ChildCount; index++)
            Walk(thing.Children[index], use, action);
    }
}
