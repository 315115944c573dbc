namespace tarn.home;

/// <summary>A trait.</summary>
public class AttributeTagCA : CABase
{
    public string name = "";
}
