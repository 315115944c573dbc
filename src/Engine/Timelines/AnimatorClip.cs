namespace Engine;

/// <summary>Plays a state of its object's animator by the director's time.</summary>
public sealed class AnimatorClip : TimelineClip
{
    private Animator? animator;
    private float shown;

    public string Plays { get; set; } = "";

    protected override void OnBegin()
    {
        animator = Target!.GetBelow<Animator>(includeInactive: true);
        if (animator is null)
            return;
        animator.Enabled = false;
        Restart();
    }

    protected override void OnPlay(float time)
    {
        if (time < shown)
            Restart();
        animator?.Advance(time - shown);
        shown = time;
    }

    private void Restart()
    {
        animator?.PlayFromStart(Plays);
        shown = 0;
    }
}
