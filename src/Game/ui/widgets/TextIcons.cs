namespace Plume;

/// <summary>The icons within texts: those of the icon table, and the digits of card costs.</summary>
internal static class TextIcons
{
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    private const string SheetPath = "TextIcon/Icons";
    private const string DigitFolder = "digits/";

    private static readonly GCKeyStruct Key = new("#textIcon", true);
    private static readonly Dictionary<string, Sprite> Made = [];

    /// <summary>The icon of &lt;sprite=energy&gt;, or the digit of &lt;sprite=7&gt;.</summary>
    public static Sprite? Find(string name)
    {
        if (name is [>= '0' and <= '9'])
            return Resources?.GetRes<Sprite>(DigitFolder + name, Key);
        return Partner.ManagerOrNone<DataManager>()?.textIconConfig.Get($"{{{name}}}") is { } place ? Cut(name, place, null) : null;
    }

    /// <summary>Cuts an icon out of the given sheet, or out of the default one if it is null.</summary>
    public static Sprite? Cut(string name, TextIconConfig place, Texture? sheet)
    {
        var own = sheet is null ? Resources?.GetRes<Sprite>(SheetPath, Key) : null;
        if ((sheet ?? own?.Texture) is not { } texture)
            return null;
        if (Made.TryGetValue(name, out var sprite) && sprite.Texture == texture && sprite.IsUsable)
            return sprite;
        // Icons whose sheets were unloaded meanwhile are removed.
        foreach (var (old, icon) in Made)
            if (!icon.IsUsable)
                Made.Remove(old);
        // Half a pixel less on each side, so that texture filtering doesn't reach the neighbours.
        var inset = place.size * 0.03125f * 0.5f;
        var area = new Rect((place.x + inset) * texture.Width, (place.y + inset) * texture.Height, (place.size - 2 * inset) * texture.Width, (place.size - 2 * inset) * texture.Height);
        return Made[name] = new(texture, area);
    }
}
