namespace Plume;

/// <summary>The train runs at what stands in its way.</summary>
public class StrikeStart(InnerTrainCtrl owner) : StrikeBase(owner)
{
    private bool _isFinishing;

    public override void OnEnter()
    {
        base.OnEnter();
        if (Target is { } target)
            Lua?.TrainStrikeStart?.Invoke(target.id, LineId);
        States.ChangeState(TrainState.AddSpeed, false);
        _isFinishing = false;
    }

    public override void OnUpdate()
    {
        if (_isFinishing || Journey.EventCtrl.LevelCtrl.CurrEvent is not { } met || Journey.HeadRemain > met.distance)
            return;
        _isFinishing = true;
        Lua?.TrainStrike?.Invoke(Owner.CurrInfo!.targetId, met.id, MathF.Abs(Owner.CurrSpeed * Journey.SpeedRatio));
    }
}
