/// <summary>The records of what the train meets on its way.</summary>
public partial class AFKEventFactory : FactoryBase
{
    private const string Plain = "基础事件";
    private const string City = "城市事件";
    private const string Fight = "关卡事件";
    private const string Reward = "奖励事件";
    private const string Box = "点击宝箱";
    private const string Spot = "点击关卡";
    private const string Pollution = "污染点击事件";
    private const string Dungeon = "点击副本事件";
    private const string Pin = "插针停车点";
    private const string Robbery = "打劫列车事件";

    public override void Init()
    {
        base.Init();
        nameCN = "挂机事件工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod(Plain, typeof(TrainBaseEvent), typeof(TrainBaseEventCA));
        RegMod(City, typeof(TrainStationEvent), typeof(TrainStationEventCA));
        RegMod(Fight, typeof(TrainLevelEvent), typeof(TrainLevelEventCA));
        RegMod(Reward, typeof(TrainRewardEvent), typeof(TrainRewardEventCA));
        RegMod(Box, typeof(TrainBoxEvent), typeof(TrainBoxEventCA));
        RegMod(Spot, typeof(TrainClickLevelEvent), typeof(TrainClickLevelEventCA));
        RegMod(Pollution, typeof(TrainPolluteClickLevelEvent), typeof(TrainPolluteClickLevelEventCA));
        RegMod(Dungeon, typeof(TrainDungeonClickLevelEvent), typeof(TrainDungeonClickLevelEventCA));
        RegMod(Pin, typeof(TrainNeedleEvent), typeof(TrainNeedleEventCA));
        RegMod(Robbery, typeof(TrainRobEvent), typeof(TrainRobEventCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        RegLook();
        RegMotion();
        RegRewards();
        RegStory();
        RegDefeat();
        RegRam();
        RegClicks();
        RegLevels();
        RegPins();
    }

    private ModSchema For(string mods) => new(this, mods);

    /// <summary>For what no script reads.</summary>
    private ModSchema Inside(string mods) => new(this, mods, isExported: false);
}
