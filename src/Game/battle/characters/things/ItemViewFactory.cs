/// <summary>The records of the looks of items.</summary>
public class ItemViewFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "道具视图";
        _memoryPoolCapacityEach = 20;
        _memoryPoolCapacityTotal = 200;
    }

    public override void RegMods() => RegMod("基础道具视图", typeof(ItemView), typeof(ItemViewCA));
}
