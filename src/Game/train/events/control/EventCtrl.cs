namespace Plume;

/// <summary>Owns all events along the road of the player's train.</summary>
public class EventCtrl : CtrlBase<InternalTrainManager>
{
    public EventCtrl(InternalTrainManager owner) : base(owner)
    {
        Go!.SetParent(owner.Owner, keepWorld: false);
        AfkEventFactory = Partner.Factory<AFKEventFactory>();
        BoxCtrl = new(this);
        LevelCtrl = new(this);
        ResidentClickLevelCtrl = new(this);
        PolluteClickEventCtrl = new(this);
        DungeonClickEventCtrl = new(this);
        NeedleEventCtrl = new(this);
    }

    public AFKEventFactory? AfkEventFactory { get; }

    public BoxCtrl BoxCtrl { get; }

    public LevelCtrl LevelCtrl { get; }

    public ResidentClickLevelCtrl ResidentClickLevelCtrl { get; }

    public PolluteClickEventCtrl PolluteClickEventCtrl { get; }

    public DungeonClickEventCtrl DungeonClickEventCtrl { get; }

    public NeedleEventCtrl NeedleEventCtrl { get; }

    /// <summary>Whether events beside the road ignore the player's clicks.</summary>
    public bool IsMaskEvent { get; private set; }

    public override string GoName => "Event";

    public override void Init()
    {
        BoxCtrl.Init();
        LevelCtrl.Init();
        ResidentClickLevelCtrl.Init();
        NeedleEventCtrl.Init();
        PolluteClickEventCtrl.Init();
        DungeonClickEventCtrl.Init();
    }

    public override void OnUpdate()
    {
        BoxCtrl.OnUpdate();
        LevelCtrl.OnUpdate();
        ResidentClickLevelCtrl.OnUpdate();
        PolluteClickEventCtrl.OnUpdate();
        DungeonClickEventCtrl.OnUpdate();
        NeedleEventCtrl.OnUpdate();
    }

    public override void Dispose()
    {
        BoxCtrl.Dispose();
        LevelCtrl.Dispose();
        NeedleEventCtrl.Dispose();
        ResidentClickLevelCtrl.Dispose();
        PolluteClickEventCtrl.Dispose();
        DungeonClickEventCtrl.Dispose();
    }

    /// <summary>The fight is won.</summary>
    public void LevelEventFinish() => LevelCtrl.EventFinish();

    /// <summary>The fight counts as won until the server has answered.</summary>
    public void LevelEventMaybeFinish() => LevelCtrl.EventMaybeFinish();

    /// <summary>The server rejects the victory.</summary>
    public void LevelEventNotFinish() => LevelCtrl.EventNotFinish();

    public void NeedleEventFinish() => NeedleEventCtrl.EventFinish();

    public void DeleteBoxByIndex(int index) => BoxCtrl.DeleteBoxByIndex(index);

    public void MaskAllEvent(bool isMask) => IsMaskEvent = isMask;
}
