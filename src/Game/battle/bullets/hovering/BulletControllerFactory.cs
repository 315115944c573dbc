/// <summary>The records of rings of hovering bullets.</summary>
public class BulletControllerFactory : FactoryBase
{
    internal override bool IsForBattle => true;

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
}
