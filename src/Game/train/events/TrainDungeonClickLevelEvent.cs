/// <summary>A dungeon, which is deeper at each visit.</summary>
public class TrainDungeonClickLevelEvent(TrainDungeonClickLevelEventCA ca) : LastingClickEvent(ca)
{
    public new TrainDungeonClickLevelEventCA ca => (TrainDungeonClickLevelEventCA)base.ca;

    /// <summary>The number of visits.</summary>
    public int Num { get; private set; }

    /// <summary>The model of the last level that is unlocked.</summary>
    protected override string ModelToShow => (ca.levelList.FindLast(level => level.count <= Num) ?? ca.levelList[0]).modePath;

    public void SetNum(int count) => Num = count;

    protected override void Tell() => _luaManager.TrainDungeonEvent?.Invoke(EventId, Index, AreaId);
}

/// <summary>A dungeon beside the road, which is deeper at each visit.</summary>
public class TrainDungeonClickLevelEventCA : TrainClickLevelEventCA
{
    [Property("关卡配置列表", Columns = "count#id", After = "isClear")] public List<LevelListFVO> levelList = [];
}

/// <summary>A battle that is unlocked after a number of visits.</summary>
public class LevelListFVO
{
    [Property("解锁次数")] public int count;
    [Reference<LevelFactory>("关卡id")] public FactoryOrder id = new();
    [Property("事件显示模型")] public string modePath = "";
}
