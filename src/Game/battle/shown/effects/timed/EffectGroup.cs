/// <summary>Several effects that are shown together, for one or more rounds. It ends with the last of them.</summary>
public class EffectGroup(EffectGroupCA ca) : EffectBase(ca)
{
    private static EffectFactory Effects => Partner.Factory<EffectFactory>();

    private readonly List<Held<EffectBase>> _childEffectList = [];

    private int _playTimeIndex;
    private int _delayTurnIndex;

    public new EffectGroupCA ca => (EffectGroupCA)base.ca;

    private bool isAllEffectPlayed => _playTimeIndex <= 0;

    public override void InitParams()
    {
        base.InitParams();
        _playTimeIndex = Math.Max(1, ca.playTime);
    }

    public override void ExcutePrivate()
    {
        PlayEffect();
        if (ca is { isUI: true, centred: true })
            Centre();
    }

    public override void UpdatePrivate()
    {
        if (!isAllEffectPlayed && --_delayTurnIndex < 0)
            PlayEffect();
        for (var index = _childEffectList.Count - 1; index >= 0; index--)
            if (_childEffectList[index].Product is not { isEnd: false })
                _childEffectList.RemoveAt(index);
        if (isAllEffectPlayed && _childEffectList.Count == 0)
            OnEnd();
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        for (var index = _childEffectList.Count - 1; index >= 0; index--)
            _childEffectList[index].Recycle();
        _childEffectList.Clear();
    }

    private void PlayEffect()
    {
        foreach (var row in ca.effectList)
            if (Effects.Produce(row.effectId.id) is EffectBase child)
                Play(child, row);
        _playTimeIndex--;
        _delayTurnIndex = ca.LongestDelay + ca.delayFrame;
    }

    private void Play(EffectBase child, EffectGroupFVO row)
    {
        // A flash covers the whole screen, so it has no position.
        if (child is not EffectShine)
            child.SetParent(_view);
        child.SetDelayFrame(row.delayFrame);
        _childEffectList.Add(new(child));
        if (child is SkelEffect figure)
            row.Style(figure);
        child.isCantPauseByEffectPause = _isCantPauseByEffectPause;
        var place = EffectVariation.Of(row);
        child.SetLocalPosition(place.OffsetX, place.OffsetY, 0);
        child.SetScale(place.ScaleX, place.ScaleY, 1);
        child.SetRotation(place.Rotation);
        child.SetOwner(_owner);
        child.Excute();
    }
}

/// <summary>The record of effects that are shown together, perhaps several times.</summary>
public class EffectGroupCA : EffectCA
{
    [ByFactory] public List<EffectGroupFVO> effectList = [];

    /// <summary>Additional frames between two rounds.</summary>
    [Property("组间延迟播放帧数|两次循环之间的延迟")] public int delayFrame;

    /// <summary>The number of rounds; at least one.</summary>
    [Property("播放次数")] public int playTime;

    /// <summary>Frames from the first effect of a round to its last.</summary>
    public int LongestDelay { get; private set; }

    public override void Init()
    {
        base.Init();
        LongestDelay = effectList.Count == 0 ? 0 : effectList.Max(row => row.delayFrame);
    }
}

/// <summary>One effect of a group. The row's offsets, colours and tweens are added to those of the effect's own record.</summary>
[ByFactory]
public class EffectGroupFVO : StyledEffectCA
{
    public FactoryOrder effectId = new();

    /// <summary>The delay from the start of the round, in frames.</summary>
    public int delayFrame;
}
