namespace Plume;

/// <summary>The model stands and waits.</summary>
public class TrainEventStand(TrainBaseEvent owner) : TrainEventBase<TrainBaseEvent>(owner)
{
    public override void OnEnter() => Owner.AnimCtrl?.CurrFsm?.GetData<Animator>("Anim")?.Play(Owner.ca.animNameStand);
}
