namespace tarn.home;

/// <summary>Rooms that are furnished in one go.</summary>
public class HomeTemplateFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "家具模板";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("主题", typeof(HomeTemplate), typeof(HomeTemplateCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Word("name", "模板名");
        schema.Translated("describe", "家具描述");
        schema.Translated("iconPath", "主题缩略图");
        schema.List<HomeTemplateFVO>("furnitures", "家具", "id");
        schema.Reference("id", "ID", "HomeFurnitureFactory");
        schema.Whole("x", "X坐标", 0);
        schema.Whole("y", "Y坐标", 0);
        schema.Reference("creatures", "默认生物列表", "ListFactory", "默认生物");
        schema.End();
    }
}
