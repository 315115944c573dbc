namespace Plume;

/// <summary>Switches the model of an event between its idle animation and its action.</summary>
public class TrainEventAnimCtrl(TrainBaseEvent owner) : CtrlBase<TrainBaseEvent>(owner)
{
    public Fsm? CurrFsm { get; private set; }

    public override bool IsGenerateGo => false;

    public override void Init()
    {
        CurrFsm = new([new TrainEventNone(Owner), new TrainEventStand(Owner), new TrainEventPlay(Owner)]);
        CurrFsm.ChangeState((sbyte)TrainEventState.None, false);
    }

    public void ChangeState(TrainEventState state, bool force) => CurrFsm?.ChangeState((sbyte)state, force);

    public override void OnUpdate() => CurrFsm?.OnUpdate();

    public void SetAnimator(Animator? animator) => CurrFsm?.SetData("Anim", animator);

    public override void Dispose() { }

    public override void Destroy()
    {
        base.Destroy();
        CurrFsm?.Dispose();
        CurrFsm = null;
    }
}
