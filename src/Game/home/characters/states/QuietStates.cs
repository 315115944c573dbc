namespace tarn.home.state;

/// <summary>Stands still after it was created, until there is something to do.</summary>
public class BornState(StateMachine machine) : CharacterState(machine)
{
    public override enCharacterStates staType => enCharacterStates.born;

    public override void Enter(object? param) => animePart?.Play("dorm_stand", true);
}

/// <summary>Stands still while clothes are chosen.</summary>
public class ChangeSkinState(StateMachine machine) : CharacterState(machine)
{
    public override enCharacterStates staType => enCharacterStates.changeSkin;

    public override void Enter(object? param) => animePart?.Play("dorm_stand", true);
}

/// <summary>The initial placeholder.</summary>
public class EmptyState(StateMachine machine) : CharacterState(machine)
{
    public override enCharacterStates staType => enCharacterStates.empty;

    public override void Do(object? param) => animePart?.Play("dorm_walk", true);
}

/// <summary>Goes away.</summary>
public class LeaveState(StateMachine machine) : CharacterState(machine)
{
    public override enCharacterStates staType => enCharacterStates.leave;

    public override void Do(object? param) => animePart?.Play("dorm_walk", true);
}

/// <summary>Waits for others.</summary>
public class WaitState(StateMachine machine) : CharacterState(machine)
{
    public override enCharacterStates staType => enCharacterStates.wait;

    public override void Enter(object? param) => animePart?.Play("dorm_default", true);
}
