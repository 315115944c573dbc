namespace Plume;

/// <summary>The train has stopped at its last station.</summary>
public class TrainArrive(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private bool _isCanSendLua;

    public override string SoundName => "soundStop";

    public override void OnEnter()
    {
        ReadSilence();
        base.OnEnter();
        Owner.CurrSpeed = Owner.TargetSpeed = 0;
        _isCanSendLua = true;
        Tell();
        if (Owner.LastTrain is { } last)
            Owner.SetTrainInfo(last.PathIndex, 1);
    }

    public override void OnUpdate() => Tell();

    private void Tell()
    {
        if (!_isCanSendLua || !IsMainPanelOpen)
            return;
        _isCanSendLua = false;
        Lua?.OpenArriveTip?.Invoke();
    }
}
