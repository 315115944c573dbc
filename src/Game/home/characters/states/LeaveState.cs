namespace tarn.home.state;

/// <summary>Goes away.</summary>
public class LeaveState(StateMachine rsm) : CharacterState(rsm)
{
    public override enCharacterStates staType => enCharacterStates.leave;

    public override void Do(object? param) => animePart?.Play("dorm_walk", true);
}
