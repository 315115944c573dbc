/// <summary>A frame event for some of the units that an action has found, by the name of an <see cref="Enum_Unit.CreateBulletTargetType"/>.</summary>
public abstract class FrameEventTargeted : FrameEventBase
{
    private readonly List<Unit> _tempTargetList = [];

    protected FrameEventTargeted(FrameEventCA ca) : base(ca) { }

    /// <summary>Runs the event for one unit, or without one.</summary>
    protected abstract void Use(Unit? target);

    protected void UseTargets(string targetType, List<Unit> list)
    {
        switch (targetType)
        {
            case nameof(Enum_Unit.CreateBulletTargetType.OneEach):
                // By index, since the event may remove units from the list.
                for (var index = 0; index < list.Count; index++)
                    Use(list[index]);
                break;
            case nameof(Enum_Unit.CreateBulletTargetType.Random):
                if (Draw(list) is { } drawn)
                    Use(drawn);
                break;
            case nameof(Enum_Unit.CreateBulletTargetType.OneByOne):
                if (snapshot!.GetCreateBulletIndex() is var next && next < list.Count)
                    Use(list[next]);
                break;
            default:
                Use(list.Count > 0 ? list[0] : snapshot!.target);
                break;
        }
    }

    // Marked units are preferred. If there is only one of them, no random number is drawn.
    private Unit? Draw(List<Unit> list)
    {
        _tempTargetList.Clear();
        foreach (var unit in list)
            if (unit.buffSystem.Holds("MarkTarget"))
                _tempTargetList.Add(unit);
        if (_tempTargetList.Count == 1)
            return _tempTargetList[0];
        var candidates = _tempTargetList.Count > 0 ? _tempTargetList : list;
        return candidates.Count == 0 ? null : candidates[SafeMath.SafeNumberToInt(candidates.Count * SafeMath.RandomSN())];
    }
}
