namespace Engine;

/// <summary>Shows its object only while it plays.</summary>
public sealed class ActiveClip : TimelineClip
{
    protected override void OnPlay(float time) => Target!.SetActive(true);

    protected override void OnEnd() => Target!.SetActive(false);
}
