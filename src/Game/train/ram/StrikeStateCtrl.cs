namespace Plume;

/// <summary>The state machine of the ram in front of the player's train.</summary>
public class StrikeStateCtrl(TrainBaseCtrl owner) : StateBaseCtrl(owner)
{
    public StrikeState CurrStrikeState => (StrikeState)(CurrFsm?.CurrStateType ?? 0);

    public override void Init()
    {
        var train = (InnerTrainCtrl)Owner;
        CurrFsm = new(
        [
            new StrikeNone(train), new StrikeReady(train), new StrikeStart(train), new StrikeFinish(train),
            new StrikeFail(train), new StrikeTrigger(train), new StrikeNoUse(train), new StrikeNoHave(train),
        ]);
        ChangeState(StrikeState.None, false);
    }

    public void ChangeState(StrikeState state, bool force) => CurrFsm?.ChangeState((sbyte)state, force);

    public override void Dispose() => ChangeState(StrikeState.None, false);
}
