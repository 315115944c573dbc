using tarn.home;
using tarn.home.state;

namespace Home.State;

/// <summary>Is back on the floor after a drag.</summary>
public class NormalState(StateMachine rsm) : CharacterState(rsm)
{
    private const int OnFloor = 3000;

    public override enCharacterStates staType => enCharacterStates.normal;

    public override void Do(object? param)
    {
        animePart?.SetRenderQueue(OnFloor);
        if (aiPart is { } mind)
            mind.nextTree = master.ca.catchTree;
    }
}
