namespace Plume;

/// <summary>A state of the ram.</summary>
public abstract class StrikeBase(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    /// <summary>The fight that the train comes to.</summary>
    protected TrainLevelEventCA? Target => States.GetData<TrainBaseEventCA>("CurrBaseEventCA") as TrainLevelEventCA;

    protected StrikeStateCtrl Ram => Owner.StrikeStateCtrl;

    protected int LineId => Owner.CurrInfo?.lineId ?? 0;

    protected void Change(StrikeState state) => Ram.ChangeState(state, false);
}
