namespace tarn.home;

/// <summary>A furnished room.</summary>
public class HomeTemplate(HomeTemplateCA ca) : Product(ca);

/// <summary>A room that is furnished in one go.</summary>
public class HomeTemplateCA : CABase
{
    [Property("模板名")] public string name = "";
    [Obsolete, Translated("家具描述")] public string describe = "";
    [Obsolete, Translated("主题缩略图")] public string iconPath = "";
    [Property("家具", Columns = "id")] public List<HomeTemplateFVO> furnitures = [];
}

/// <summary>A piece of furniture in a furnished room; −1 and −1 put it into the middle.</summary>
public class HomeTemplateFVO
{
    [Reference<HomeFurnitureFactory>("ID")] public FactoryOrder id = new();
    [Property("X坐标")] public int x;
    [Property("Y坐标")] public int y;
    [Obsolete, Reference<ListFactory>("默认生物列表", "默认生物")] public FactoryOrder creatures = new();
}
