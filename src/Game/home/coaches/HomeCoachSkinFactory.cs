/// <summary>The records of how coaches look.</summary>
public class HomeCoachSkinFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "车厢皮肤";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("默认", typeof(HomeCoachSkin), typeof(HomeCoachSkinCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.List<HomeCoachDirtySkin>("dirtySkins", "车厢脏皮肤列表(清洁度从低到高配置)", "dirtyPercent#path");
        schema.Number("dirtyPercent", "脏程度", "0");
        schema.Word("path", "皮肤路径");
        schema.End();
        schema.Number("leftPointX", "左连接点偏移", "0");
        schema.Number("rightPointX", "右连接点偏移", "0");
        schema.Number("skinSize", "车厢尺寸", "0");
        schema.List<HomeCoachGlassName>("glassNames", "玻璃名字", "name");
        schema.Word("name", "名字");
        schema.End();
        schema.List<HomeWeaponPos>("homeWeaponPosList", "栏位坐标", "x#y#z");
        schema.Number("x", "x坐标", "0");
        schema.Number("y", "y坐标", "0");
        schema.Number("z", "z坐标", "0");
        schema.End();
    }
}
