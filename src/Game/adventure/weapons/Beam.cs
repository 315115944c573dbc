/// <summary>A weapon with one continuous beam instead of bullets.</summary>
public abstract class BeamWeapon(CABase ca) : Weapon(ca)
{
    private SceneObject? _beam;

    public override void InitBullet(Vector3 pos, Vector3 rot)
    {
        if (Alive(_beam))
            return;
        _beam = ((AdvBullet)advBulletFactory.Produce(Beam)!).view!;
        Offset(_beam, pos, rot);
        Prepare(_beam);
    }

    public override void Attack()
    {
        base.Attack();
        _beam?.SetActive(true);
    }

    public override void Stop() => _beam?.SetActive(false);

    /// <summary>Adds the component that deals a new beam's damage.</summary>
    protected abstract void Prepare(SceneObject beam);
}

/// <summary>Keeps a beam at the player's position and deals its damage in pulses.</summary>
public abstract class BeamBullet : Component
{
    private Renderer? _picture;

    public AdvPlayer? master;

    /// <summary>Seconds between two pulses.</summary>
    public float deltaTime = 0.1f;

    public float curTime;

    /// <summary>Whether hits deal damage now.</summary>
    public bool nextPer;

    protected override void OnCreated() => _picture = Owner.GetBelow<Renderer>();

    protected override void OnEnabled() => ShowAtTool();

    protected override void OnAfterFrame()
    {
        if (Alive(master))
            (Owner.Position, Owner.Rotation) = (master.Owner.Position, master.Owner.Rotation);
        ShowAtTool();
    }

    /// <summary>Called as often as the beam hits: in each frame, or in each step.</summary>
    protected void Pulse()
    {
        if (nextPer)
            (nextPer, curTime) = (false, deltaTime);
        curTime -= Clock.Delta;
        nextPer = curTime < 0;
    }

    // It hits from the player's middle, but is seen to leave the tool.
    private void ShowAtTool()
    {
        if (Alive(_picture) && master?.attackMode.go_weapon?.GetBelow<HeldTool>() is { } tool)
            _picture.Owner.Position = tool.Tip;
    }
}
