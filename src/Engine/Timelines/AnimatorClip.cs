namespace Engine;

/// <summary>Plays a state of its object's animator in sync with the director.</summary>
public sealed class AnimatorClip : TimelineClip
{
    private Animator? _animator;
    private float _shown;

    public string Plays { get; set; } = "";

    protected override void OnBegin()
    {
        _animator = Target!.GetBelow<Animator>(includeInactive: true);
        if (_animator is null)
            return;
        _animator.Enabled = false;
        Restart();
    }

    protected override void OnPlay(float time)
    {
        if (time < _shown)
            Restart();
        _animator?.Advance(time - _shown);
        _shown = time;
    }

    private void Restart()
    {
        _animator?.PlayFromStart(Plays);
        _shown = 0;
    }
}
