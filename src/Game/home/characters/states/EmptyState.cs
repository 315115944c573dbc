namespace tarn.home.state;

/// <summary>Nothing yet.</summary>
public class EmptyState(StateMachine rsm) : CharacterState(rsm)
{
    public override enCharacterStates staType => enCharacterStates.empty;

    public override void Do(object? param) => animePart?.Play("dorm_walk", true);
}
