namespace tarn.home.state;

/// <summary>Stands still while clothes are chosen.</summary>
public class ChangeSkinState(StateMachine rsm) : CharacterState(rsm)
{
    public override enCharacterStates staType => enCharacterStates.changeSkin;

    public override void Enter(object? param) => animePart?.Play("dorm_stand", true);
}
