using System.Text;
using System.Text.RegularExpressions;

namespace Plume;

/// <summary>Builds the names of the script functions that widgets call.</summary>
public static partial class StringUtility
{
    private static readonly StringBuilder CachedStringBuilder = new(1024);

    /// <summary>The name of a widget's callback: its path below the canvas, and the event. All cells of a grid share one name.</summary>
    public static string GetCurrTransformCallBackName(SceneObject? thing, string eventName)
    {
        CachedStringBuilder.Clear().Append(eventName);
        while (thing is not null && !thing.Name.Contains("Canvas", StringComparison.Ordinal))
        {
            var parent = thing.Parent;
            var grid = parent?.Parent;
            Prepend(thing.Name);
            if (parent is null || grid is null || parent.Name == "Content"
                || !grid.Name.Contains("Viewport", StringComparison.Ordinal) && !grid.Name.Contains("Grid", StringComparison.Ordinal))
            {
                thing = parent;
                continue;
            }
            var isNumbered = CellNumber().IsMatch(parent.Name);
            Prepend(isNumbered ? parent.Name[..^4] : parent.Name);
            if (grid.Name.Contains("Viewport", StringComparison.Ordinal))
                thing = isNumbered ? grid.Parent?.Parent?.Parent : grid;
            else
                thing = grid.Name == "Grid" ? grid.Parent?.Parent : grid;
        }
        return CachedStringBuilder.Replace("(Clone)", "").ToString();
    }

    public static string Format(string format, params object?[] args)
    {
        try
        {
            return CachedStringBuilder.Clear().AppendFormat(format, args).ToString();
        }
        catch (Exception failure)
        {
            Log.Error(failure.Message);
            throw;
        }
    }

    public static string Replace(string text, string oldValue, string newValue) =>
        CachedStringBuilder.Clear().Append(text).Replace(oldValue, newValue).ToString();

    /// <summary>Whether one string is a prefix of the other.</summary>
    public static bool CustomStartsWith(string a, string b) =>
        a.StartsWith(b, StringComparison.Ordinal) || b.StartsWith(a, StringComparison.Ordinal);

    /// <summary>Whether one string is a suffix of the other.</summary>
    public static bool CustomEndsWith(string a, string b) =>
        a.EndsWith(b, StringComparison.Ordinal) || b.EndsWith(a, StringComparison.Ordinal);

    private static void Prepend(string name) => CachedStringBuilder.Insert(0, '_').Insert(0, name);

    [GeneratedRegex("_[0-9]{3}")]
    private static partial Regex CellNumber();
}
