using tarn.home;
using tarn.home.state;

namespace Home.State;

/// <summary>Stands on the floor again after a drag.</summary>
public class NormalState(StateMachine machine) : CharacterState(machine)
{
    public override enCharacterStates staType => enCharacterStates.normal;

    public override void Do(object? param)
    {
        if (master.workPart is { HasOrder: true })
            return;
        if (master.curTile is { } here && !here.homeFurniture.Exists(piece => Places.CanUse(master, piece))
            && Places.Aside(master, here) is { } free)
        {
            master.curTile = free;
            tranPart?.SetWorldPos(free.centerPosition);
        }
        if (aiPart is { } ai)
            ai.nextTree = master.ca.catchTree;
    }
}
