using System.Globalization;
using System.Text;

namespace Game.Tests.hud;

/// <summary>Writes down what is seen: at first everything, and from then on what comes (+), goes (-) and changes. A trait with a dash is as usual again.</summary>
internal sealed class ScreenTeller
{
    private readonly StringBuilder _text = new();
    private readonly Part _screen = new("");

    public override string ToString() => _text.ToString();

    public void Tell(string moment, IEnumerable<SceneObject> roots)
    {
        _text.Append(CultureInfo.InvariantCulture, $"{(_text.Length > 0 ? "\n" : "")}== {moment}\n");
        Visit(_screen, roots);
    }

    private void Visit(Part above, IEnumerable<SceneObject> things)
    {
        var seen = things.Where(IsSeen).Select(thing => (Thing: thing, Part: above.Of(thing))).ToList();
        var names = seen.ConvertAll(static one => one.Part.Name);
        foreach (var gone in above.Seen.Except(names))
            Add($"- {above.PathOf(gone)}");
        foreach (var (thing, part) in seen)
        {
            var (look, isNew) = (LookOf(thing), !above.Seen.Contains(part.Name));
            var changes = look.Except(part.Look).Concat(part.Look.Select(KindOf).Except(look.Select(KindOf)).Select(static kind => kind + " -")).ToList();
            // A group that lies where its parent does goes without saying.
            var isPlain = part.Look.Count == 0 && changes is ["at 0 0"];
            if (!isPlain && (isNew || changes.Count > 0))
                Add($"{(isNew ? '+' : ' ')} {part.Path}{string.Concat(changes.Select(static change => "  " + change))}");
            part.Look = look;
            Visit(part, thing.Children);
        }
        above.Seen = names;
        if (above != _screen && !above.Reorder(names))
            Add($"  {above.Path}  from back to front: {string.Join(", ", names)}");
    }

    private void Add(string line) => _text.Append(line).Append('\n');

    private static bool IsSeen(SceneObject thing) =>
        thing.ActiveSelf && thing.Get<CanvasGroup>() is not { Alpha: < 0.004f } && (thing.Components.Any(IsSeen) || thing.Children.Any(IsSeen));

    private static bool IsSeen(Component component) => component.Enabled && component switch
    {
        Label { Text: "" } => false,
        Graphic graphic => graphic.Color.a > 0.004f,
        SpriteRenderer sprite => sprite.Color.a > 0.004f,
        Renderer renderer => !renderer.IsHidden,
        _ => false,
    };

    private static string KindOf(string trait) => trait.Split(' ', 2)[0];

    private static List<string> LookOf(SceneObject thing)
    {
        // What lies on a canvas is measured in pixels, all else in units of the world.
        var (digits, sizeDigits) = (thing.Parent?.GetAbove<Canvas>() is null ? 2 : 0, thing.GetAbove<Canvas>() is null ? 2 : 0);
        var (place, scale, turn) = (thing.LocalPosition, thing.LocalScale, Near(MathF.IEEERemainder(thing.LocalEulerAngles.z, 360), 0));
        List<string> look = [$"at {Near(place.x, digits)} {Near(place.y, digits)}"];
        // What an animation changes all the time would be told at each moment.
        var isAnimated = thing.Get<Animator>() is { StateName: not null };
        if (!isAnimated && (Near(scale.x, 2), Near(scale.y, 2)) is not ("1", "1") and var (across, up))
            look.Add($"scale {across} {up}");
        if (turn != "0")
            look.Add($"turn {turn}");
        foreach (var component in thing.Components.Where(static component => component.Enabled))
            look.AddRange(component switch
            {
                CanvasGroup group when Near(group.Alpha, 2) is not "1" and var alpha => [$"alpha {alpha}"],
                Canvas { OverridesSorting: true } canvas => [$"layer {canvas.SortingOrder}"],
                Image image => [SizeOf(image.Rect.Size), $"picture {image.Sprite?.Name ?? "none"}", .. ColourOf(image.Color), .. image.Kind is ImageKind.Filled or ImageKind.Radial ? new[] { $"filled {Near(image.FillAmount, 2)}" } : []],
                Label label => [$"text \"{label.Text.Replace("\n", " | ")}\"", .. ColourOf(label.Color)],
                SkeletonGraphic figure => [$"plays {figure.Skeleton?.Animation?.Name}", .. ColourOf(figure.Color)],
                Graphic graphic => ColourOf(graphic.Color),
                SpriteRenderer sprite => [SizeOf(sprite.Size), $"picture {sprite.Sprite?.Name}", .. ColourOf(sprite.Values.Has("_Color") ? sprite.Values.GetColor("_Color") : sprite.Color), $"layer {sprite.SortingOrder}"],
                SkeletonRenderer figure => [$"plays {figure.Skeleton?.Animation?.Name}", .. ColourOf(figure.Color), .. figure.Values.GetColor("_Black") is { r: 0, g: 0, b: 0 } ? [] : new[] { $"mark {HexOf(figure.Values.GetColor("_Black"))}" }],
                LineRenderer { Points: [var from, .., var to] } => [$"line {Near(from.x, 1)} {Near(from.y, 1)} to {Near(to.x, 1)} {Near(to.y, 1)}"],
                Animator { StateName: { } state } => [$"plays {state}"],
                _ => [],
            });
        return isAnimated ? look.FindAll(static trait => KindOf(trait) != "colour") : look;

        string SizeOf(Vector2 size) => $"size {Near(size.x, sizeDigits)} {Near(size.y, sizeDigits)}";
    }

    private static string[] ColourOf(Color colour) => HexOf(colour) is not "ffffffff" and var hex ? [$"colour {hex}"] : [];

    private static string HexOf(Color colour) => string.Concat(new[] { colour.r, colour.g, colour.b, colour.a }.Select(static part => ((int)MathF.Round(part * 255 + 0.01f)).ToString("x2", CultureInfo.InvariantCulture)));

    // Many values are halves, which the slightest difference between machines would round another way.
    private static string Near(float value, int digits) => (MathF.Round(value + 0.0007f, digits) + 0f).ToString(CultureInfo.InvariantCulture);

    /// <summary>What was last seen of an object and of those below it. It is kept while they are hidden, so that only what has changed is told when they come back.</summary>
    private sealed class Part(string path)
    {
        private readonly Dictionary<SceneObject, string> _names = [];
        private readonly Dictionary<string, Part> _parts = [];
        private List<string> _order = [];

        public List<string> Look = [];
        public List<string> Seen = [];

        public string Path => path;

        public string Name => path[(path.LastIndexOf('/') + 1)..];

        public string PathOf(string name) => path == "" ? name : $"{path}/{name}";

        /// <summary>Objects of one name are numbered as they are first seen, and the later ones compared with the first.</summary>
        public Part Of(SceneObject thing)
        {
            if (_names.TryGetValue(thing, out var known))
                return _parts[known];
            // Names may hold slashes.
            var first = thing.Name.Replace("(Clone)", "").Replace('/', '·');
            var name = first;
            for (var number = 2; _names.ContainsValue(name); number++)
                name = $"{first} {number}";
            _names[thing] = name;
            if (!_parts.ContainsKey(name))
                _parts[name] = _parts.TryGetValue(first, out var model) ? model.Copy(PathOf(name)) : new(PathOf(name));
            return _parts[name];
        }

        /// <summary>Takes over the order of what is seen. Returns whether it was known, or only continued.</summary>
        public bool Reorder(List<string> seen)
        {
            var kept = _order.Where(seen.Contains).ToList();
            var isKnown = kept.Concat(seen.Except(kept)).SequenceEqual(seen);
            var order = seen.ToList();
            for (var index = 0; index < _order.Count; index++)
                if (!order.Contains(_order[index]))
                    order.Insert(index == 0 ? 0 : order.IndexOf(_order[index - 1]) + 1, _order[index]);
            _order = order;
            return isKnown;
        }

        private Part Copy(string path)
        {
            var copy = new Part(path) { Look = Look, Seen = Seen, _order = _order };
            foreach (var (name, part) in _parts)
                copy._parts[name] = part.Copy(copy.PathOf(name));
            return copy;
        }
    }
}
