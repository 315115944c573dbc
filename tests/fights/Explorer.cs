using Engine;
using Plume;
using tarn.home;

namespace Fights;

/// <summary>A player who tries whatever can be pressed, and so knows no screen by its name.</summary>
internal sealed class Explorer
{
    /// <summary>In seconds: nothing that is tried takes a player longer.</summary>
    private const double Longest = 1800;

    /// <summary>How many presses in vain it takes until nothing new is expected.</summary>
    private const int Patience = 30;

    /// <summary>In seconds; all foes of a wave have done something by then.</summary>
    private const double LongestWave = 20;

    private static readonly List<SceneObject> Hits = [];

    private readonly Dictionary<string, int> _pressed = [];
    private readonly Random _random = new(1);

    /// <summary>When this began, or something new came last.</summary>
    private double _since;

    /// <summary>The paths of all panels that were open.</summary>
    public HashSet<string> Seen { get; } = [];

    /// <summary>Only watches.</summary>
    public void Wait(Func<bool> isOver) => Until(isOver, static () => GameLoop.RunFor(0.5));

    /// <summary>Plays on, and answers whatever is asked.</summary>
    public void GoOn(Func<bool> isOver) => Until(isOver, PressSomething);

    /// <summary>Presses everything, wherever it leads, until nothing new comes.</summary>
    /// <returns>Whether there was anything new.</returns>
    public bool Explore(Func<bool>? isOver = null)
    {
        var (before, vain) = (_pressed.Count, 0);
        Until(isOver ?? (() => vain > Patience), () =>
        {
            // Always in the same order, some would never do anything: a shop sells nothing while it shows what it buys.
            var found = FindPressable().Where(static one => !one.IsWayOut).OrderBy(one => (_pressed.GetValueOrDefault(one.Name), _random.Next())).FirstOrDefault();
            if (found.Name is { } name && !_pressed.ContainsKey(name))
            {
                (vain, _since) = (0, Clock.RealNow);
                Press(name, found.Place);
            }
            // First something may still be coming.
            else if (++vain < 5)
                GameLoop.RunFor(0.5);
            // On the way somewhere nothing is pressed twice, or it would never end.
            else if (found.Name is not null && isOver is null && _random.Next(2) == 0)
                Press(found.Name, found.Place);
            else
                PressSomething();
        });
        return _pressed.Count > before;
    }

    private void Press(string name, Vector2 place)
    {
        _pressed[name] = _pressed.GetValueOrDefault(name) + 1;
        Drag(place, place);
    }

    private void Until(Func<bool> isOver, Action act)
    {
        var (wave, since) = (0, 0.0);
        _since = Clock.RealNow;
        for (; !CBus.Instance.errored && !GameLoop.IsQuitting && !isOver(); act())
        {
            if (Clock.RealNow > _since + Longest)
                throw new TimeoutException($"it doesn't end: {Partner.ManagerOrNone<UIManager>()?.GetCurrentPanelURL()}");
            Look();
            if (Partner.ManagerOrNone<LevelManager>() is not { currentLevel: not null } fight)
                continue;
            if (fight.currentEnemyWave != wave)
                (wave, since) = (fight.currentEnemyWave, Clock.RealNow);
            Help(Clock.RealNow > since + LongestWave);
        }
    }

    private void Look()
    {
        Seen.UnionWith(World.FindAll<LuaBehaviour>().Select(static panel => panel.url));
        // What stands out by less than a line does no harm.
        foreach (var label in World.FindAll<Label>())
            if (label.SmallestSize > 0 && (label.PreferredSize.x > label.Rect.Width + label.Size || label.PreferredSize.y > label.Rect.Height + label.Size))
                Log.Warning($"{StringUtility.GetCurrTransformCallBackName(label.Owner, "Text")} has no room for '{label.Text}'.");
    }

    /// <summary>The crew never falls, and foes do in time, so that all waves come.</summary>
    private static void Help(bool isLate)
    {
        var units = Partner.Manager<UnitManager>();
        foreach (var member in units.GetUnitList((int)Enum_Unit.SelfMask.Team1))
            member.property.SetAttributeBase(member.property.GetValueSN("HpMax"), "CurrentHp", "Number");
        if (isLate)
            foreach (var foe in units.GetUnitList((int)Enum_Unit.SelfMask.Team2).ToArray())
                foe.Dead();
    }

    // Questions, words and cards are in the middle. Half of the time it goes back, or it would only get deeper into the panels.
    private void PressSomething()
    {
        var found = FindPressable().ToArray();
        if (_random.Next(2) == 0 && Array.Find(found, static one => one.IsWayOut) is { Name: not null } wayOut)
        {
            Drag(wayOut.Place, wayOut.Place);
            return;
        }
        Vector2 middle = new(_random.Next(350, 1350), _random.Next(140, 800));
        Vector2[] places = [middle, .. found.Select(static one => one.Place).Where(static place => place is { x: > 100 and < 1700, y: > 140 and < 800 })];
        var from = places[_random.Next(places.Length)];
        Drag(from, _random.Next(2) == 0 ? from : middle);
        Input.TurnWheel(-1);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        if (PointerEvents.Selected is InputField { Text: "" })
            Input.Type("Newcomer");
        Input.MovePointer(from.x, from.y);
        Input.SetButton(0, true);
        GameLoop.RunFor(0.1);
        Input.MovePointer(to.x, to.y);
        GameLoop.RunFor(0.1);
        Look();
        Input.SetButton(0, false);
        GameLoop.RunFor(0.3);
    }

    /// <summary>All that would answer a press now. What stands in the world comes first, since buttons may lead away from it.</summary>
    private static IEnumerable<(string Name, Vector2 Place, bool IsWayOut)> FindPressable()
    {
        foreach (var target in World.FindAll<IPointerTarget>().OfType<Component>().OrderBy(static target => target.Owner.Rect is not null))
        {
            var thing = target.Owner;
            if (target is not TouchHandler && !((IPointerTarget)target).Takes(PointerKind.Click) || target is Control { CanBeUsed: false })
                continue;
            var place = thing.Rect is { } rect && thing.GetAbove<Canvas>() is { } canvas ? canvas.ToScreen(rect)
                : Camera.Main is { } camera && thing.GetBelow<Renderer>() is { } seen ? (Vector2)camera.WorldToScreen(seen.Bounds.Centre) : default;
            Hits.Clear();
            PointerEvents.FindAll(place, Hits);
            if (Hits.Count == 0 || !Hits[0].IsUnder(thing))
                continue;
            // Each question and each cell of a list has words of its own; numbers are left out, since they change.
            var (panel, words) = (thing.GetAbove<LuaBehaviour>(), thing.GetAllBelow<Label>().Select(static label => label.Text).Where(static text => !int.TryParse(text, out _)));
            yield return ($"{panel?.url} {thing.Parent?.Name}/{thing.Name} {string.Join(' ', words)}", place, panel is not null && thing.Get<WayOut>() is { Enabled: true });
        }
    }
}
