namespace Adv;

/// <summary>Moves a foe to positions and after the player.</summary>
public class MovePart : PartBase
{
    /// <summary>Bodies that touch push each other a little in each frame. Foes aren't shown walking back from that.</summary>
    private const float Nudge = 0.01f;

    public Walker? agent;
    public Character master;

    /// <summary>Whether it is walking.</summary>
    public bool isMove;

    public Vector3 lastPos;

    public MovePart(Character character) => (master, agent) = (character, character.Get<Walker>());

    /// <summary>Shows the foe walking while some of its way is left, and standing afterwards.</summary>
    public void Update()
    {
        // Some weapons attack on the way, and their blow is shown to its end.
        if (isMove && Alive(agent) && master.ani is { StateName: "idle" or "move" or "hitted" } ani)
            ani.Play(agent.RemainingDistance > agent.StoppingDistance + Nudge ? "move" : "idle");
    }

    public virtual void Move(AdvPlayer target)
    {
        var place = target.Owner.Position;
        if (IsNew(place) && CanWalk() && target.attackMode.isSelectable && master.Enabled)
            Go(place);
    }

    /// <param name="isDirect">Whether to walk even to the place that it was sent to last.</param>
    public void Move(Vector3 pos, bool isDirect)
    {
        if ((IsNew(pos) || isDirect) && CanWalk())
            Go(pos);
    }

    public void Stop()
    {
        if (!isMove)
            return;
        isMove = false;
        if (Alive(agent))
            (agent.IsStopped, agent.Velocity) = (true, Vector3.Zero);
    }

    public void Resume()
    {
        if (isMove)
            return;
        isMove = true;
        if (Alive(agent))
            agent.IsStopped = false;
    }

    // A foe that was stopped on the way has to be sent again, or it would never reach a player who stands still.
    private bool IsNew(Vector3 place) => place != lastPos || !isMove;

    private bool CanWalk() => Alive(agent) && agent.IsOnGround;

    private void Go(Vector3 place)
    {
        agent!.Destination = lastPos = place;
        Arena.Face(master.Owner, place);
        Resume();
    }
}
