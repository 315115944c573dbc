/// <summary>What lives in furniture.</summary>
public class HomeCreatureFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "家园生物";
        _memoryPoolCapacityEach = 10;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("生物", typeof(HomeCreature), typeof(HomeCreatureCA));
        RegMod("植物", typeof(HomePlant), typeof(HomePlantCA));
        RegMod("鱼", typeof(HomeFish), typeof(HomeFishCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Path("resDir", "资源路径");
        all.Number("boundX", "宽度", 0);
        all.Number("boundY", "高度", 0);
        new ModSchema(this, "植物").Word("animationName", "动画名称", "Home_Plant_01");
        var fish = new ModSchema(this, "鱼");
        fish.Number("speed", "移动速度", "0.4");
        fish.Number("rotateRatio", "旋转到目标角度帧时间倍数", "20");
        fish.Number("waitProbability", "执行等待动作概率", "0.5");
        fish.Number("waitMinTime", "等待最小时间", "1.5");
        fish.Number("waitMaxTime", "等待最大时间", "10.0");
        fish.Number("moveTime", "每次移动持续时间", "5.0");
    }
}
