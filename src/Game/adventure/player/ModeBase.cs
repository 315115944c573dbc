/// <summary>One of the player's modes: fighting, catching, fishing or digging.</summary>
public class ModeBase
{
    public AdvPlayer master = null!;

    public virtual enModeType ModeType => enModeType.attack;

    public virtual void Init(AdvPlayer player) => master = player;

    public virtual void Enter() { }

    public virtual void Cast() { }

    public virtual bool CanLeave() => true;

    public virtual void Leave() { }

    public virtual void Moving() { }

    public virtual void Stoping() { }

    public virtual void FixedUpdate() { }

    public virtual void Update() { }

    /// <summary>Doubles small deflections, so that the joystick responds at once.</summary>
    public static float Boost(float axis) => axis is > -0.3f and < 0.3f ? axis * 2 : axis;

    /// <summary>Rotates a position around a centre.</summary>
    public Vector3 Rotate(Vector3 position, Vector3 center, Vector3 axis, float angle) =>
        center + Quaternion.AngleAxis(angle, axis) * (position - center);

    /// <summary>Whether the walking animation plays.</summary>
    public bool isMoving => master.ani?.StateName == "move";

    protected bool IsSteered => Alive(master.joy) && (master.joy.Horizontal != 0 || master.joy.Vertical != 0);

    /// <summary>Walks in the joystick's direction.</summary>
    protected void Walk(float horizontal, float vertical)
    {
        if (master.agent is not { IsOnGround: true } agent)
            return;
        var ahead = Rotate(new(-Boost(horizontal), 0, -Boost(vertical)), Vector3.Zero, Vector3.Up, master.angle).Normalized;
        var place = master.Owner.Position;
        agent.Speed = master.speed + master.moveSpeedPlus;
        agent.Destination = place + ahead;
        Arena.Face(master.Owner, place + ahead);
        var isDeflected = horizontal != 0 || vertical != 0;
        master.ani?.SetBool("isMove", isDeflected);
        if (!isDeflected)
        {
            Stoping();
            return;
        }
        master.ani?.Play("move");
        Moving();
    }

    /// <summary>Walks where the joystick points, and stands still once it is released.</summary>
    protected void Steer()
    {
        Halt(!IsSteered);
        if (IsSteered)
            Walk(master.joy!.Horizontal, master.joy.Vertical);
        else if (isMoving)
            Rest();
    }

    protected void Halt(bool isStopped)
    {
        if (master.agent is { IsOnGround: true } agent)
            agent.IsStopped = isStopped;
    }

    protected void Rest()
    {
        master.ani?.SetBool("isMove", false);
        master.ani?.Play("idle");
    }

    /// <summary>Puts an object into the player's hand, or shows it if it exists already.</summary>
    protected SceneObject? Take(SceneObject? thing, string path, Vector3 angles = default)
    {
        if (Alive(thing))
        {
            thing.SetActive(true);
            return thing;
        }
        thing = master.resManager?.GetRes<Template>(path)?.Instantiate(master.tran_weapon1);
        if (thing is not null)
            (thing.LocalPosition, thing.LocalEulerAngles) = (Vector3.Zero, angles);
        return thing;
    }
}
