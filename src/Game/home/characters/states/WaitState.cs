namespace tarn.home.state;

/// <summary>Waits for others.</summary>
public class WaitState(StateMachine rsm) : CharacterState(rsm)
{
    public override enCharacterStates staType => enCharacterStates.wait;

    public override void Enter(object? param) => animePart?.Play("dorm_default", true);
}
