/// <summary>A hush pool that can be cleared.</summary>
public class TrainPolluteClickLevelEvent(TrainPolluteClickLevelEventCA ca) : LastingClickEvent(ca)
{
    protected override void Tell() => _luaManager.TrainPolluteEvent?.Invoke(EventId, Index, AreaId);
}

/// <summary>A hush pool beside the road.</summary>
public class TrainPolluteClickLevelEventCA : TrainClickLevelEventCA;
