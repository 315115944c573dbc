namespace Plume;

/// <summary>The ram can be used; the player is told how.</summary>
public class StrikeReady(InnerTrainCtrl owner) : StrikeSteps(owner)
{
    protected override int Count => 3;

    protected override void Say(int step)
    {
        var say = step switch { 0 => Lua?.TrainStrikeReadyStep1, 1 => Lua?.TrainStrikeReadyStep2, _ => Lua?.TrainStrikeReadyStep3 };
        if (Target is { } target)
            say?.Invoke(target.id, LineId);
    }
}
