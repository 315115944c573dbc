/// <summary>A hush pool that can be cleared. It is there as long as the map is.</summary>
public class TrainPolluteClickLevelEvent(TrainPolluteClickLevelEventCA ca) : TrainClickLevelEvent(ca)
{
    /// <summary>The area that the pool belongs to.</summary>
    public new int AreaId { get; private set; }

    public void SetAreaId(int areaId) => AreaId = areaId;

    public override void LoadRes()
    {
        if (Alive(_instance))
            View!.SetActive(true);
        else
            Show();
    }

    protected override void Report()
    {
        _luaManager.TrainPolluteEvent?.Invoke(EventId, Index, AreaId);
        StopTrain();
    }
}

/// <summary>A hush pool beside the road.</summary>
public class TrainPolluteClickLevelEventCA : TrainClickLevelEventCA;
