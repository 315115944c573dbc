/// <summary>The record of a state: its animation, and what happens at which frame.</summary>
public class UnitStateCA : CABase
{
    public string actionLevel = "";
    public FactoryOrder viewId = new();
    public string aniName = "";
    public bool isLoop;
    public long aniTime_SN;
    public int totalFrame;
    public string customFrameTag = "";
    public long speed_SN;
    public long speedY_SN;
    public List<StateEventFVO> frameEventList = [];
    public List<StateEventFVO> frameCritEventList = [];
    public bool isOnlyCritEvent;
    public List<StateEffectFVO> effectList = [];
    public List<StateEffectFVO> effectCritList = [];
    public bool isOnlyCritEffect;
    public List<StateSoundFVO> soundList = [];
    public List<StateSoundFVO> soundCritList = [];
    public bool isOnlyCritSound;
    public bool isYChange;
    public List<StateYFVO> offsetYList = [];
    public List<UnitSkelFrameFVO> keyFrameList = [];
    public bool isSetSortingOrder;
    public int sortingOrder;

    /// <summary>Whether a critical run differs from others.</summary>
    internal bool HasCritRows => isOnlyCritEvent || isOnlyCritEffect || isOnlyCritSound || frameCritEventList.Count + effectCritList.Count + soundCritList.Count > 0;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in frameEventList)
            handler.AddId(row.frameEventId);
        foreach (var row in effectList)
            handler.AddId(row.effectId);
        foreach (var row in soundList)
            handler.AddId(row.soundId);
    }
}
