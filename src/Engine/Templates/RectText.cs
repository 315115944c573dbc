namespace Engine;

/// <summary>
/// The short form of a rectangle in templates. A word for each direction says which sides of the parent count
/// ("left", "center", "right", "stretch"; "top", "middle", "bottom", "stretch"), then come x, y, width and height: x and y are the
/// distances inwards from those sides (to the right and up from the middle), left out when both are 0. Where it stretches, they are
/// the distances to both sides. Without words the numbers count from the lower left corner.
/// "fill" alone takes the whole parent, "fill 12" leaves 12 on every side, "fill 12 8" 12 at the sides and 8 above and below,
/// "fill 1 2 3 4" leaves these distances at the left, bottom, right and top.
/// </summary>
internal static class RectText
{
    private enum Side { Start, Middle, End, Stretch }

    /// <exception cref="FormatException">The text is no rectangle.</exception>
    public static void Apply(RectLayout rect, string text)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var count = 0;
        while (count < parts.Length && char.IsLetter(parts[count][0]))
            count++;
        var words = parts.AsSpan(0, count);
        var numbers = new float[parts.Length - count];
        for (var index = 0; index < numbers.Length; index++)
            numbers[index] = TextValue.Number(parts[count + index]);
        if (words is ["fill"])
        {
            numbers = numbers.Length switch { 0 => [0, 0, 0, 0], 1 => [numbers[0], numbers[0], numbers[0], numbers[0]], 2 => [numbers[0], numbers[1], numbers[0], numbers[1]], 4 => numbers, _ => throw Fault(text) };
            Set(rect, Side.Stretch, Side.Stretch, numbers[0], numbers[1], numbers[2], numbers[3]);
            return;
        }
        var (across, up) = Sides(words, text);
        if (numbers.Length == 2 && across != Side.Stretch && up != Side.Stretch && words.Length > 0)
            numbers = [0, 0, numbers[0], numbers[1]];
        if (numbers.Length != 4)
            throw Fault(text);
        Set(rect, across, up, numbers[0], numbers[1], numbers[2], numbers[3]);
    }

    private static (Side Across, Side Up) Sides(ReadOnlySpan<string> words, string text) => words switch
    {
        [] => (Side.Start, Side.Start),
        ["center"] => (Side.Middle, Side.Middle),
        [var across, var up] => (
            across switch { "left" => Side.Start, "center" => Side.Middle, "right" => Side.End, "stretch" => Side.Stretch, _ => throw Fault(text) },
            up switch { "bottom" => Side.Start, "middle" => Side.Middle, "top" => Side.End, "stretch" => Side.Stretch, _ => throw Fault(text) }),
        _ => throw Fault(text),
    };

    private static void Set(RectLayout rect, Side across, Side up, float x, float y, float width, float height)
    {
        var (minX, maxX, placeX, sizeX) = Axis(across, rect.Pivot.x, x, width);
        var (minY, maxY, placeY, sizeY) = Axis(up, rect.Pivot.y, y, height);
        rect.AnchorMin = new(minX, minY);
        rect.AnchorMax = new(maxX, maxY);
        rect.SizeDelta = new(sizeX, sizeY);
        rect.AnchoredPosition = new(placeX, placeY);
    }

    private static (float Min, float Max, float Place, float Size) Axis(Side side, float pivot, float offset, float size) => side switch
    {
        Side.Start => (0, 0, offset + pivot * size, size),
        Side.Middle => (0.5f, 0.5f, offset + (pivot - 0.5f) * size, size),
        Side.End => (1, 1, -offset - (1 - pivot) * size, size),
        _ => (0, 1, offset * (1 - pivot) - size * pivot, -offset - size),
    };

    private static FormatException Fault(string text) => new($"'{text}' is no rectangle");
}
