using System.Text;
using System.Text.RegularExpressions;

namespace Plume;

/// <summary>Generates the source of a panel's view table, so that the author of its scripts sees all names.</summary>
internal sealed partial class ViewShape
{
    private const string NewLine = "\r\n";

    private readonly StringBuilder _text = new();

    public static string Write(SceneObject panel)
    {
        var shape = new ViewShape();
        shape.WriteView(panel, 0, false);
        return shape._text.Append($"return {panel.Name}{NewLine}").ToString();
    }

    private void WriteView(SceneObject thing, int depth, bool isGrid)
    {
        // The panel itself is always a table, even without children.
        if (depth > 0 && (thing.ChildCount == 0 || thing.Name.CustomStartsWith("Video")))
        {
            Line(depth, $"{Key(thing.Name)} = nil,");
            return;
        }
        Line(depth, depth == 0 ? $"local {thing.Name} = {{" : isGrid && thing.Get<UIGroup>() is not null ? "grid = {" : $"{Key(thing.Name)} = {{");
        Line(depth + 1, "self = nil,");
        foreach (var child in thing.Children)
        {
            if (GridOf(child) is var (isGridName, cell) && isGridName)
                WriteGrid(child, cell, depth + 1);
            else
                WriteView(child, depth + 1, false);
        }
        Line(depth, depth == 0 ? "}" : "},");
    }

    private void WriteGrid(SceneObject grid, UIBase? cell, int depth)
    {
        Line(depth, $"{Key(grid.Name)} = {{");
        Line(depth + 1, "self = nil,");
        if (cell is not null)
            WriteView(cell.Owner, depth + 1, true);
        Line(depth, "},");
    }

    // The name says which kind of grid it is, the component which cell it repeats.
    private static (bool IsGrid, UIBase? Cell) GridOf(SceneObject thing)
    {
        if (thing.Name.CustomStartsWith("ScrollGrid"))
            return (true, thing.Get<GridController>()?.Cell);
        if (thing.Name.CustomStartsWith("NewScrollGrid"))
            return (true, thing.Get<GridControllerNew>()?.Cell);
        if (thing.Name.CustomStartsWith("StaticGrid"))
            return (true, thing.Get<UIStaticGrid>()?.Cell);
        if (thing.Name.CustomStartsWith("CustomScrollGrid_"))
            return (true, thing.Get<UICustomScrollGrid>()?.Cell);
        return thing.Name.CustomStartsWith("Page") ? (true, thing.Get<PageController>()?.Cell) : (false, null);
    }

    private static string Key(string name) => Plain().IsMatch(name) ? name : $"[\"{name.Replace("\\", "\\\\").Replace("\"", "\\\"")}\"]";

    private void Line(int depth, string line) => _text.Append(' ', depth * 4).Append(line).Append(NewLine);

    [GeneratedRegex("^[A-Za-z_][A-Za-z0-9_]*$")]
    private static partial Regex Plain();
}
