namespace Plume;

/// <summary>The train accelerates to ram what is in its way.</summary>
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
        Journey.SetDefalutValue();
        Journey.StartRushEffects();
        if (Alive(Journey.FreeCamera))
            Journey.FreeCamera.Shake();
    }

    public override void OnUpdate()
    {
        Journey.SetPostProcessVolume();
        if (_isFinishing || Journey.EventCtrl.LevelCtrl.CurrEvent is not { } met || Journey.HeadRemain > met.distance)
            return;
        _isFinishing = true;
        Lua?.TrainStrike?.Invoke(Owner.CurrInfo!.targetId, met.id, MathF.Abs(Owner.CurrSpeed * Journey.SpeedRatio));
    }

    public override void OnLeave()
    {
        base.OnLeave();
        Journey.FadeRushEffects();
    }
}
