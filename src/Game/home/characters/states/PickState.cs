namespace tarn.home.state;

/// <summary>Is being dragged by the player.</summary>
public class PickState(StateMachine machine) : CharacterState(machine)
{
    private const int OnFloor = 3000, Lifted = 3001;

    public override enCharacterStates staType => enCharacterStates.pick;

    public override void Enter(object? param)
    {
        animePart?.Play(master.ca.catchWalk, true);
        Do(param);
    }

    public override void Do(object? param)
    {
        if (master.targetCharacter?.aiPart is { curTree: "" } other)
            other.RePlay(true);
        master.TempOldTile = master.curTile;
        aiPart?.Pause();
        aiPart?.SafeStop();
        // Its path doesn't begin where it will be put down.
        movePart?.Stop();
        animePart?.SetRenderQueue(Lifted);
        if (animePart?.model is { } model)
            model.LocalPosition = Vector3.Up;
        var home = master.Home;
        home.LastCharacterPos = master.view!.Position;
        home.LastMousePositionY = 0;
        if (home.cam?.homeCamera is { } camera)
            home.LastCharacterScreenPos = camera.WorldToScreen(home.LastCharacterPos);
        home.moveCharacter = master;
    }

    // Other characters and orders have to wait until it is put down.
    public override bool CanLeave(CharacterState nextState) => nextState.staType == enCharacterStates.normal;

    public override void Leave()
    {
        // The stop that the lift has requested would also end what follows.
        aiPart?.nextTree = "";
        animePart?.ResetModelPosition();
        animePart?.SetRenderQueue(OnFloor);
    }
}
