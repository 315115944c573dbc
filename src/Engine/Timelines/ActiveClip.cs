namespace Engine;

/// <summary>Activates its object while the clip plays.</summary>
public sealed class ActiveClip : TimelineClip
{
    protected override void OnPlay(float time) => Target!.SetActive(true);

    protected override void OnEnd() => Target!.SetActive(false);
}
