namespace tarn.home;

/// <summary>A room that is furnished in one go.</summary>
public class HomeTemplateCA : CABase
{
    public string name = "";
    public string describe = "";
    public string iconPath = "";
    public List<HomeTemplateFVO> furnitures = [];
}
