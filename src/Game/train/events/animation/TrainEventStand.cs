namespace Plume;

/// <summary>The model plays its idle animation.</summary>
public class TrainEventStand(TrainBaseEvent owner) : TrainEventBase<TrainBaseEvent>(owner)
{
    public override void OnEnter() => Owner.AnimCtrl?.CurrFsm?.GetData<Animator>("Anim")?.Play(Owner.ca.animNameStand);
}
