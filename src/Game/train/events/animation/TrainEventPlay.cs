namespace Plume;

/// <summary>
/// The model plays its action as the train approaches; meanwhile the camera may track it, and input may be blocked. The camera looks at the model's
/// object "Sight", if there is one: the land is painted for one direction, so that is far behind the rails.
/// </summary>
public class TrainEventPlay(TrainBaseEvent owner) : TrainEventBase<TrainBaseEvent>(owner)
{
    private static UIManager UI => Partner.Manager<UIManager>();

    private const string Mask = "UI/Common/CommonMask";

    private Animator? _anim;
    private bool _isHolding;
    private (float Yaw, float Pitch) _view;

    private static FreeCamera? Rig => Partner.Manager<TrainManager>().InternalTrainManager is { FreeCamera: { } rig } && Alive(rig) ? rig : null;

    public override void OnEnter()
    {
        _anim = Owner.AnimCtrl?.CurrFsm?.GetData<Animator>("Anim");
        _anim?.PlayFromStart(Owner.ca.animNamePlay);
        _isHolding = true;
        if (Owner.ca.isCamera && Owner.GetChild() is { } model && Rig is { } rig)
        {
            _view = rig.Angle;
            rig.BeginTrace(model.Find("Sight") ?? model);
        }
        if (Owner.ca.isUnClick)
            UI.Open(Mask);
    }

    public override void OnUpdate()
    {
        // The animation of a hidden model never ends, and one that the model lacks never begins.
        if (Owner.View is { Active: false } || _anim is not { NormalizedTime: < 1 } || _anim.StateName != Owner.ca.animNamePlay)
            LetGo();
    }

    public override void OnLeave() => LetGo();

    /// <summary>Also closes a mask that something else has opened meanwhile, since it would stay.</summary>
    public override void OnDestroy()
    {
        if (Owner.CurrEventState == TrainEventState.Play)
            Partner.ManagerOrNone<UIManager>()?.CloseTip(Mask);
    }

    private void LetGo()
    {
        if (!_isHolding)
            return;
        _isHolding = false;
        if (Owner.ca.isUnClick)
            UI.CloseTip(Mask);
        if (!Owner.ca.isCamera || Rig is not { } rig)
            return;
        rig.SetCameraAngle(_view.Yaw, _view.Pitch);
        rig.StopTrace();
    }
}
