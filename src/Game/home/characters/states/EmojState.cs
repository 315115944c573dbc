namespace tarn.home.state;

/// <summary>Shows how the character feels: for some seconds, once (−1), or until it does something else (−2).</summary>
public class EmojState(StateMachine machine) : CharacterState(machine)
{
    private const float Once = -1;
    private const float Endless = -2;

    public bool isEnd;
    public float still;

    public override enCharacterStates staType => enCharacterStates.emoj;

    public override bool CanLeave(CharacterState nextState) => isEnd;

    public override void Do(object? param)
    {
        var (animation, seconds) = ((string, float))param!;
        (still, isEnd) = (seconds, seconds == Endless);
        if (seconds == Once)
            animePart?.Play(animation, false, End);
        else
            animePart?.Play(animation, true);
    }

    public override void Update()
    {
        if (still >= 0 && (still -= Clock.Delta) < 0)
            End();
    }

    private void End()
    {
        isEnd = true;
        _rsm.GotoState(enCharacterStates.idle);
    }
}
