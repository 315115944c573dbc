/// <summary>The records of the rings on which bullets hover around units.</summary>
public class BulletControllerFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "子弹控制器";
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        RegMod("固定位置", typeof(BulletControllerFixed), typeof(BulletControllerFixedCA));
        RegMod("旋转", typeof(BulletControllerRotate), typeof(BulletControllerRotateCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        foreach (var axis in new[] { "X", "Y", "Z" })
            schema.Exact($"offset{axis}_SN", axis + "轴偏移", "0");
        foreach (var axis in new[] { "X", "Y", "Z" })
            schema.Number("angle" + axis, axis + "轴旋转", "0");
        schema.Number("originAngle", "起始角度", "0");
        schema.Number("radius", "半径", "1");
        schema.Whole("maxCount", "最大数量", "1");
        schema.Flag("isActiveExtraBullet", "激活超上限子弹", "False");
        var turning = new ModSchema(this, "旋转");
        turning.Number("speed", "速度每秒", "1");
        turning.Flag("isForward", "逆时针", "False");
    }
}
