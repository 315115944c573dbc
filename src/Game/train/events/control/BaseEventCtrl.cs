namespace Plume;

/// <summary>Owns the events of one kind along the road.</summary>
public abstract class BaseEventCtrl : CtrlBase<EventCtrl>
{
    protected BaseEventCtrl(EventCtrl owner) : base(owner) => Go!.SetParent(owner.Go, keepWorld: false);

    protected InternalTrainManager Journey => Owner.Owner;

    protected InnerTrainCtrl Player => Owner.Owner.InnerTrainCtrl;

    public override void Init() { }

    public override void OnUpdate() { }

    public override void Dispose() { }
}
