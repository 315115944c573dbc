using tarn.home;

/// <summary>The kinds of coach.</summary>
public class HomeCoachFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "车厢";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("车厢属性", null, typeof(CoachCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Reference("coachType", "车厢类型", "TagFactory");
        schema.Reference("defaultSkin", "默认皮肤", "HomeCoachSkinFactory");
        schema.Line("车厢尺寸（格）");
        schema.Whole("CoachX", "车厢X", "48");
        schema.Whole("CoachZ", "车厢Z", "12");
        schema.Whole("CoachY", "车厢Y", "8");
        schema.Number("doorOffsetX", "门家具偏移X", "0");
        schema.Reference("doorLeftFurniture", "车厢左门家具", "HomeFurnitureFactory");
        schema.Reference("doorRightFurniture", "车厢右门家具", "HomeFurnitureFactory");
        schema.Reference("defaultFloor", "默认地板", "HomeFurnitureFactory");
        schema.Reference("defaultWallPaper", "默认墙壁", "HomeFurnitureFactory");
        var bays = new ModSchema(this, "", isExported: false);
        bays.List<BayInfo>("bayInfos", "隔间信息");
        bays.Whole("offsetX", "偏移X", "0");
        bays.Reference("bayFurniture", "隔间家具", "HomeFurnitureFactory");
        bays.Reference("bayType", "隔间类型", "TagFactory");
        bays.End();
    }
}
