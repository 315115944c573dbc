namespace Plume;

/// <summary>The train has stopped at its last station.</summary>
public class TrainArrive(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    /// <summary>The distance from the end of the road at which it stands.</summary>
    internal const float Left = 1;

    private bool _isPending;

    public override string SoundName => "soundStop";

    public override void OnEnter()
    {
        ReadSilence();
        base.OnEnter();
        Owner.CurrSpeed = Owner.TargetSpeed = 0;
        _isPending = true;
        Tell();
        if (Owner.LastTrain is { } last)
            Owner.SetTrainInfo(last.PathIndex, Left);
    }

    public override void OnUpdate() => Tell();

    private void Tell()
    {
        if (!_isPending || !IsMainPanelOpen)
            return;
        _isPending = false;
        Lua?.OpenArriveTip?.Invoke();
    }
}
