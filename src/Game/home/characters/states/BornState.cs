namespace tarn.home.state;

/// <summary>Has only just come, and stands there until there is something to do.</summary>
public class BornState(StateMachine rsm) : CharacterState(rsm)
{
    public override enCharacterStates staType => enCharacterStates.born;

    public override void Enter(object? param) => animePart?.Play("dorm_stand", true);
}
