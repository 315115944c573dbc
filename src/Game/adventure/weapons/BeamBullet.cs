/// <summary>Keeps a beam at the player and lets it hurt in pulses.</summary>
public abstract class BeamBullet : Component
{
    public AdvPlayer? master;

    /// <summary>Seconds between two pulses.</summary>
    public float deltaTime = 0.1f;

    public float curTime;

    /// <summary>Hits count now.</summary>
    public bool nextPer;

    protected override void OnAfterFrame()
    {
        if (Alive(master))
            (Owner.Position, Owner.Rotation) = (master.Owner.Position, master.Owner.Rotation);
        if (nextPer)
            (nextPer, curTime) = (false, deltaTime);
        curTime -= Clock.Delta;
        nextPer = curTime < 0;
    }
}
