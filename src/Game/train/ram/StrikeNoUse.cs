namespace Plume;

/// <summary>The ram is of no use here.</summary>
public class StrikeNoUse(InnerTrainCtrl owner) : StrikeBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        if (Target is { } target)
            Lua?.TrainStrikeFail?.Invoke(target.id, false);
    }
}
