namespace tarn.home.state;

/// <summary>Stands still.</summary>
public class IdleState(StateMachine machine) : CharacterState(machine)
{
    private const float Glance = 0.5f, NextGlance = 3;

    private double _looksAgain;

    public float recoverAiTime = 2;
    public float recoverAiStartTime;

    public override enCharacterStates staType => enCharacterStates.idle;

    public override void Enter(object? param)
    {
        animePart?.Play("dorm_stand", true);
        recoverAiStartTime = (float)Clock.Now;
        _looksAgain = Clock.Now + Glance;
    }

    // A character that the player sent somewhere stays a moment, and then follows its own behaviour again.
    public override void Update()
    {
        if (Clock.Now > _looksAgain)
        {
            _looksAgain = Clock.Now + NextGlance;
            StepAside();
        }
        if (master.inClickNav && aiPart is not { IsPlaying: true } && Clock.Now - recoverAiStartTime >= recoverAiTime)
            master.ResetAIPart();
    }

    // Makes room for others, but keeps its place in a queue. A tapped animal waits where it is.
    private void StepAside()
    {
        if (master is not HomePet { aiPart.IsPlaying: false } && master is { queueInteractive: false, queueTurnToSelf: false, curTile: { } here }
            && Places.Aside(master, here) is { } free && master.HasWay(free))
            movePart?.MovePos(free);
    }
}
