using System.Globalization;

namespace Plume;

/// <summary>The padding around a grid's cells, written as "LEFT RIGHT TOP BOTTOM".</summary>
public sealed class GridPadding
{
    public int left;
    public int right;
    public int top;
    public int bottom;

    /// <exception cref="FormatException">The text doesn't consist of four integers.</exception>
    public static GridPadding Parse(string text)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var sides = Array.ConvertAll(parts, static part => int.Parse(part, CultureInfo.InvariantCulture));
        return sides.Length == 4 ? new() { left = sides[0], right = sides[1], top = sides[2], bottom = sides[3] } : throw new FormatException($"'{text}' has no four sides");
    }

    public override string ToString() => $"{left} {right} {top} {bottom}";
}

/// <summary>The side from which a grid lays out its cells.</summary>
public enum GridPivot : byte
{
    None = 0,
    Left = 1,

    /// <summary>From the left, but a single incomplete line is centred.</summary>
    Center = 2,
    Right = 3,
}

/// <summary>The direction in which a grid scrolls.</summary>
public enum ScrollDirect : byte
{
    None = 0,
    Horizontal = 1,
    Vertical = 2,
}

/// <summary>Fills a cell, given its view table and the number of its item, from 1.</summary>
public delegate void CallParamWithTableAndInt(ScriptTable? table, int index);
