namespace Plume;

/// <summary>The train behind brakes, as hard as the player's.</summary>
public class TrailerTrainStopping(TrailerTrainCtrl owner) : TrailerTrainBase(owner)
{
    private readonly float _frameAcce = owner.Owner.SpeedReduce * GameSetting.Instance.frameTime;

    public override void OnUpdate() => Owner.CurrSpeed = Owner.CurrSpeed <= 0 ? 0 : Owner.CurrSpeed - _frameAcce;
}
