namespace tarn.home;

/// <summary>A furnished room.</summary>
public class HomeTemplate(HomeTemplateCA ca) : Product(ca);

/// <summary>A room that is furnished in one go.</summary>
public class HomeTemplateCA : CABase
{
    public string name = "";
    public string describe = "";
    public string iconPath = "";
    public List<HomeTemplateFVO> furnitures = [];
}

/// <summary>A piece of furniture in a furnished room; −1 and −1 put it into the middle.</summary>
public class HomeTemplateFVO
{
    public FactoryOrder id = new();
    public int x;
    public int y;
    public FactoryOrder creatures = new();
}
