public partial class UnitState
{
    private static FrameEventFactory FrameEvents => Partner.Factory<FrameEventFactory>();
    private static EffectFactory? Effects => Partner.FactoryOrNone<EffectFactory>();
    private static SoundManager? Sounds => Partner.ManagerOrNone<SoundManager>();

    private List<StateEventVO> _frameEventList = null!;
    private List<StateEffectFVO> _effectList = null!;
    private List<StateSoundFVO> _soundList = null!;
    private int _currentEventIndex;
    private int _currentEffectIndex;
    private int _currentSoundIndex;

    // The source of the cached lists, which are reused as long as it stays the same.
    private object? _madeFrom;
    private bool _madeForCrit;

    /// <summary>Prepares the events, effects and sounds of this run.</summary>
    public void HandleSnapShot(bool isCrit)
    {
        isCrit &= ca.HasCritRows;
        if (_madeFrom == ca.frameEventList && _madeForCrit == isCrit)
            return;
        (_madeFrom, _madeForCrit) = (ca.frameEventList, isCrit);
        RecycleEvents();
        foreach (var row in Choose(ca.frameEventList, ca.frameCritEventList, ca.isOnlyCritEvent, isCrit))
            _frameEventList.Add(MakeEvent(row));
        _frameEventList.SortEx((one, other) => one.triggerFrame.CompareTo(other.triggerFrame));
        _effectList.Clear();
        _effectList.AddRange(Choose(ca.effectList, ca.effectCritList, ca.isOnlyCritEffect, isCrit));
        _effectList.SortEx((one, other) => one.triggerFrame.CompareTo(other.triggerFrame));
        _soundList.Clear();
        _soundList.AddRange(Choose(ca.soundList, ca.soundCritList, ca.isOnlyCritSound, isCrit));
        _soundList.SortEx((one, other) => one.triggerFrame.CompareTo(other.triggerFrame));
    }

    public void SetIsSkill(bool isSkill)
    {
        foreach (var entry in _frameEventList)
            entry.frameEvent.isSkill = isSkill;
    }

    /// <summary>Runs all events that are due at a frame.</summary>
    public void ExcuteFrameEvent(int frame)
    {
        while (_currentEventIndex < _frameEventList.Count && _frameEventList[_currentEventIndex].triggerFrame <= frame)
            RunFrameEvent(_currentEventIndex++);
    }

    /// <summary>Runs the remaining events when the state ends early.</summary>
    public void ExcuteAllFrameEvent(int frame)
    {
        // By their order, since a hastened attack skips some of the frames.
        var next = _currentEventIndex;
        for (var index = 0; index < _frameEventList.Count; index++)
            if (index >= next || GameSetting.Instance.bDoublePlay && _frameEventList[index].triggerFrame == frame - 1)
                RunFrameEvent(index);
    }

    public void ExcuteSound(int frame)
    {
        for (; _currentSoundIndex < _soundList.Count && _soundList[_currentSoundIndex].triggerFrame <= frame; _currentSoundIndex++)
        {
            if (Sounds?.CreateSound(_soundList[_currentSoundIndex].soundId.id, "") is not { } sound)
                continue;
            if (_owner is not null)
                sound.SetOwner(_owner);
            sound.Play();
        }
    }

    public void ExcuteEffect(int frame)
    {
        for (; _currentEffectIndex < _effectList.Count && _effectList[_currentEffectIndex].triggerFrame <= frame; _currentEffectIndex++)
            ShowEffect(_effectList[_currentEffectIndex]);
    }

    private static IEnumerable<T> Choose<T>(List<T> always, List<T> onCrit, bool isOnlyCrit, bool isCrit) =>
        (isOnlyCrit ? [] : always).Concat(isCrit ? onCrit : []);

    private void InitEvents()
    {
        _frameEventList = [];
        _effectList = [];
        _soundList = [];
    }

    private StateEventVO MakeEvent(StateEventFVO row)
    {
        var made = (FrameEventBase)FrameEvents.Produce(row.frameEventId.id)!;
        made.action = action;
        made.owner = _owner;
        made.SetParams(row.wHalf_SN, row.hHalf_SN);
        return new StateEventVO(made, row.triggerFrame, row.x_SN, row.y_SN);
    }

    private void RecycleEvents()
    {
        foreach (var entry in _frameEventList)
            entry.frameEvent.Recycle();
        _frameEventList.Clear();
    }

    private void RunFrameEvent(int index)
    {
        if (_owner is null || action?.snapshot is not { } snapshot)
            return;
        var entry = _frameEventList[index];
        var place = _owner.GetUnitOffsetPosition();
        entry.frameEvent.Excute(snapshot, place.x_SN + (int)_owner.direction * entry.x_SN, place.y_SN + entry.y_SN, place.z_SN);
        action?.snapshot?.RemoveDeadTarget();
    }

    private void ShowEffect(StateEffectFVO row)
    {
        var id = _owner?.GetViewExchangeEffect(row.effectId.id) ?? row.effectId.id;
        if (Effects?.Produce(id) is not EffectBase effect)
            return;
        if (_owner is not null)
        {
            effect.SetOwner(_owner);
            effect.SetDirection(_owner.direction);
            var liftSN = effect.ca.isCountStateY ? _owner.yOffset_SN : 0;
            effect.SetLocalPosition(
                SafeMath.SafeNumberToFloat(_owner.x_SN) + (float)row.offsetX * (int)_owner.direction,
                SafeMath.SafeNumberToFloat(_owner.y_SN + liftSN) + (float)row.offsetY,
                SafeMath.SafeNumberToFloat(_owner.z_SN));
        }
        effect.Excute();
    }
}
