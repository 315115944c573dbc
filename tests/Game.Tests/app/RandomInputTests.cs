using System.Globalization;

namespace Game.Tests.app;

/// <summary>Random presses, often two before the next frame, must neither break the game nor leave the player stuck.</summary>
public class RandomInputTests : StartedGameTest
{
    /// <summary>The longest time in seconds for which a screen may stay the same, whatever is pressed.</summary>
    private const double Patience = 60;

    private static readonly Key[] Keys = [Key.Escape, Key.Return, Key.Tab];

    private static readonly string[] Ways = ["Travel('Main', 'Viaduct', 'Saltlamp')", "Home.Enter()", "Arena.Enter()", "Journey.Start()", "Battles.Start(20100001)"];

    private readonly List<string> _deeds = [];
    private bool _isHeld;

    /// <summary>Each way with a seed of its own, or all ways with each of the seeds that LANTERNLINE_SEEDS lists.</summary>
    public static IEnumerable<object[]> Lots => Environment.GetEnvironmentVariable("LANTERNLINE_SEEDS") is { } seeds
        ? from seed in seeds.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) from way in Ways select new object[] { int.Parse(seed, CultureInfo.InvariantCulture), way }
        : Ways.Select((way, index) => new object[] { index + 1, way });

    [Theory]
    [MemberData(nameof(Lots))]
    public void Random_presses_break_nothing(int seed, string way) => Play(seed, way, 150);

    private void Play(int seed, string way, double seconds)
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.SetGuide(99) PlayerData.See('video/departure') PlayerData.ServerData.won = { ['20100001'] = 'won' } Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(6);
        Lua(way);
        var random = new Random(seed);
        var (look, since, last) = ("", Clock.RealNow, 0);
        for (var end = Clock.RealNow + seconds; Clock.RealNow < end;)
        {
            var things = Pressable();
            if (string.Join(' ', things.Keys) is var now && now != look)
                (look, since, last) = (now, Clock.RealNow, _deeds.Count);
            var isStuck = Clock.RealNow > since + Patience;
            var failure = isStuck ? "There is no way out."
                : Logged.Find(static line => line.StartsWith("Exception") || line.StartsWith("Error"));
            Assert.True(failure is null, $"{failure}\n{CBus.Instance.currentScene}, {seconds - end + Clock.RealNow:0} s after {way}:\n{string.Join('\n', _deeds.Take(isStuck ? last + 1 : _deeds.Count).TakeLast(12))}");
            Act(things, random);
        }
    }

    /// <summary>Up to three presses in one frame, then some time, in smooth frames or in slow ones.</summary>
    private void Act(SortedDictionary<string, Vector2> things, Random random)
    {
        var step = random.Next(8) == 0 ? 0.4 : Clock.Step;
        var deed = step.ToString("0.00", CultureInfo.InvariantCulture);
        for (var presses = random.Next(1, 4); presses > 0; presses--)
        {
            if (random.Next(8) == 0)
            {
                var key = Keys[random.Next(Keys.Length)];
                deed += " " + key;
                Input.SetKey(key, true);
                Input.SetKey(key, false);
                continue;
            }
            // Some presses go to a random place, since cards, furniture and people aren't buttons.
            var (name, place) = things.Count > 0 && random.Next(5) > 0 ? things.ElementAt(random.Next(things.Count))
                : new("somewhere", new(random.Next(Screen.Width), random.Next(Screen.Height)));
            deed += FormattableString.Invariant($" {name}@{place.x:0},{place.y:0}");
            Input.MovePointer(place.x, place.y);
            // A dragged object is released at the next place.
            if (!_isHeld)
                Input.SetButton(0, true);
            _isHeld = !_isHeld && random.Next(6) == 0;
            if (!_isHeld)
                Input.SetButton(0, false);
        }
        _deeds.Add(deed);
        var wait = random.Next(3) == 0 ? 1.5 : random.Next(2) * 0.3;
        do
        {
            Engine.Background.Settle();
            GameLoop.Frame(step);
        }
        while ((wait -= step) > 0);
    }

    /// <summary>The buttons that can be pressed now, with their places on the screen.</summary>
    private static SortedDictionary<string, Vector2> Pressable()
    {
        var found = new SortedDictionary<string, Vector2>(StringComparer.Ordinal);
        foreach (var button in World.FindAll<Button>())
            if (button.CanBeUsed && PointerEvents.AtMiddleOf(button.Owner)?.GetAbove<Button>() == button)
                found[$"{button.Owner.Parent?.Name}/{button.Owner.Name}"] = button.Owner.GetAbove<Canvas>()!.ToScreen(button.Owner.Rect!);
        return found;
    }
}
