namespace tarn.home.state;

/// <summary>Has only just come, and waits for something to do.</summary>
public class BornState(StateMachine rsm) : CharacterState(rsm)
{
    public override enCharacterStates staType => enCharacterStates.born;
}
