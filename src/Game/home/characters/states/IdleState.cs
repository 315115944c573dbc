namespace tarn.home.state;

/// <summary>Stands about.</summary>
public class IdleState(StateMachine rsm) : CharacterState(rsm)
{
    public float recoverAiTime = 2;
    public float recoverAiStartTime;

    public override enCharacterStates staType => enCharacterStates.idle;

    public override void Enter(object? param)
    {
        animePart?.Play("dorm_stand", true);
        recoverAiStartTime = (float)Clock.Now;
    }

    // Whoever was sent somewhere stays a moment, and then does as he likes again.
    public override void Update()
    {
        if (!master.inClickNav || aiPart is { IsPlaying: true } || Clock.Now - recoverAiStartTime < recoverAiTime)
            return;
        master.ResetAIPart();
        master.inClickNav = false;
        master.tagPart?.Add(TagPart.Busy, 0);
    }
}
