/// <summary>The records of the things in the arena that the player can use.</summary>
public class AdvEventFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险资源";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvEvent", typeof(AdvEvent), typeof(AdvEventCA));
        RegMod("挖矿模型", typeof(MineEvent), typeof(MineEventCA));
    }
}
