namespace Adv;

/// <summary>Aims a standing player's jar at the nearest firefly. It belongs to the controls for catching.</summary>
public class JarAim : Component, IResGCKey
{
    private const float Reach = 6;

    /// <summary>Seconds of flight from the hand to the ground.</summary>
    private const float FlightTime = 0.37f;

    private const float SearchInterval = 0.2f;

    private SceneObject? _mark;
    private Creature? _firefly;
    private float _nextLook;

    /// <summary>The target of a jar thrown from a position: the nearest firefly in reach, if there is any.</summary>
    public static Creature? From(Vector3 place)
    {
        var (nearest, least) = ((Creature?)null, Reach);
        foreach (var creature in World.FindAll<Creature>())
            if (Vector3.Distance(creature.Owner.Position, place) is var distance && distance < least && creature.Owner.LocalScale.x == 1)
                (nearest, least) = (creature, distance);
        return nearest;
    }

    protected override void OnFrame()
    {
        if (GameManager.Inst?.c_player is not { isDeath: false, curMode: CaptureMode mode } player)
            return;
        if ((_nextLook -= Clock.Delta) <= 0)
            (_firefly, _nextLook) = (From(player.Owner.Position), SearchInterval);
        if (!Alive(_firefly))
        {
            _mark?.SetActive(false);
            return;
        }
        if (!Alive(_mark))
            _mark = Arena.Show("Adv/Capture/Aim", this);
        _mark.SetActive(true);
        var place = _mark.Position = _firefly.Owner.Position;
        if (mode.isMoving || mode.go_ball?.Get<Body>() is not { } jar)
            return;
        Arena.Face(player.Owner, place);
        mode.distance = Vector3.Distance(player.Owner.Position, place) / FlightTime * jar.Mass;
    }

    protected override void OnDisabled()
    {
        (_firefly, _nextLook) = (null, 0);
        _mark?.SetActive(false);
    }
}
