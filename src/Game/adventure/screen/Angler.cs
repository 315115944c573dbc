namespace Adv;

/// <summary>Lets fish bite and escape, and shows the line in the water. It belongs to the controls for fishing.</summary>
public class Angler : Component, IResGCKey
{
    private const int Fish = 1;
    private const float Reach = 3.5f;

    /// <summary>How many half cells the float may lie beyond the shore.</summary>
    private const int Throw = 4;

    /// <summary>Seconds for which the rod swings before the float follows. The float flies as long.</summary>
    private const float Swing = 0.4f;

    private enFishMode _lastMode;
    private float _secondsLeft;

    /// <summary>How far the float is on its way from the rod (0) to its place in the water (1): beyond both ends while the rod swings.</summary>
    private float _flight = -1;

    private SceneObject? _bobber;
    private LineRenderer? _line;
    private Vector3 _bobberPosition;

    /// <summary>Seconds until something bites, and seconds for which it stays on the hook.</summary>
    public float waitMin { get; set; } = 1.5f;
    public float waitMax { get; set; } = 4.5f;
    public float bite { get; set; } = 1.6f;

    /// <summary>The nearest water that a line can be thrown into, if there is any.</summary>
    public static Vector3? WaterAt(Vector3 start)
    {
        var (reach, best, nearest) = ((int)MathF.Ceiling(Reach), Reach, (Vector3?)null);
        for (var x = -reach; x <= reach; x++)
            for (var z = -reach; z <= reach; z++)
            {
                var cell = new Vector3(MathF.Round(start.x) + x, 0, MathF.Round(start.z) + z);
                if (!IsWater(cell))
                    continue;
                var distance = Vector3.Distance(cell, start with { y = 0 });
                if (distance < best)
                    (best, nearest) = (distance, cell);
            }
        return nearest;
    }

    // After the figures have moved, or the line would trail behind the rod.
    protected override void OnAfterFrame()
    {
        if (GameManager.Inst is not { c_player: { isDeath: false } player } game || player.curMode is not FishMode mode)
        {
            Hide();
            return;
        }
        // Behind a question the fish neither bite nor get away.
        if (OEF.Instance.isSysPause)
            return;
        if (mode.curMode != _lastMode)
            Enter(player, mode);
        else if ((_secondsLeft -= Clock.Delta) <= 0)
            Advance(game, mode);
        var isCast = _lastMode is enFishMode.loop or enFishMode.catchFish;
        _flight = Math.Clamp(_flight + (isCast ? 1 : -1) * Clock.Delta / Swing, -1, 2);
        ShowLine(player);
    }

    protected override void OnDisabled() => Hide();

    private void Enter(AdvPlayer player, FishMode mode)
    {
        _lastMode = mode.curMode;
        _secondsLeft = _lastMode switch
        {
            enFishMode.loop => KX.Basic.Random.Range(waitMin, waitMax),
            enFishMode.catchFish => bite,
            enFishMode.reward or enFishMode.fail => 1,
            _ => float.PositiveInfinity,
        };
        if (_lastMode == enFishMode.loop)
        {
            if (WaterAt(player.Owner.Position) is not { } water)
            {
                // A line on the grass catches nothing.
                mode.EnterMode(enFishMode.idle);
                return;
            }
            // Partly to the side, or it might lie behind the figure's head or the rod.
            var ahead = (water - player.Owner.Position with { y = 0 }).Normalized;
            _bobberPosition = Farthest(water, (ahead + Arena.Aside(ahead)).Normalized) + Vector3.Up;
            Arena.Face(player.Owner, _bobberPosition);
        }
        else if (_lastMode == enFishMode.reward)
            EndlessManager.Inst?.TakeRes(Fish, 1);
    }

    private static bool IsWater(Vector3 place) =>
        GameManager.Inst?.mapCreator?.tileDic.TryGetValue(new(MathF.Round(place.x), 0, MathF.Round(place.z)), out var tile) == true && tile.tileType == TileType.Water;

    // A float near the shore would lie below the rod.
    private static Vector3 Farthest(Vector3 shore, Vector3 away)
    {
        var place = shore;
        for (var step = 0; step < Throw && IsWater(place + away * 0.5f); step++)
            place += away * 0.5f;
        return place;
    }

    private static void Advance(GameManager game, FishMode mode)
    {
        if (mode.curMode == enFishMode.loop)
            game.CatchFish();
        else if (mode.curMode == enFishMode.catchFish)
            mode.EnterMode(enFishMode.fail);
        else
            mode.EnterMode(enFishMode.idle);
    }

    private void ShowLine(AdvPlayer player)
    {
        if (!Alive(_bobber))
        {
            _bobber = Arena.Show("Adv/Finds/Float", this);
            _line = _bobber.GetBelow<LineRenderer>();
        }
        var flown = Math.Clamp(_flight, 0, 1);
        _bobber.SetActive(flown > 0);
        if (flown == 0 || player.fishMode.go_weapon?.GetBelow<HeldTool>() is not { Tip: var tip })
            return;
        var depth = _lastMode == enFishMode.catchFish ? -0.12f + 0.1f * MathF.Sin(Clock.Flow * 22) : 0.03f * MathF.Sin(Clock.Flow * 3);
        _bobber.Position = Vector3.Lerp(tip, _bobberPosition + new Vector3(0, depth, 0), flown) + new Vector3(0, 0.6f * MathF.Sin(flown * MathF.PI), 0);
        _bobber.Find("Ring")?.SetActive(flown == 1);
        _bobber.Find("Bite")?.SetActive(_lastMode == enFishMode.catchFish);
        if (_line is null)
            return;
        var end = _bobber.Position + new Vector3(0, 0.2f, 0);
        _line.Points.Clear();
        for (var part = 0; part <= 8; part++)
            _line.Points.Add(Vector3.Lerp(tip, end, part / 8f) - new Vector3(0, 0.5f * flown * MathF.Sin(part / 8f * MathF.PI), 0));
    }

    private void Hide()
    {
        _flight = -1;
        _bobber?.SetActive(false);
    }
}
