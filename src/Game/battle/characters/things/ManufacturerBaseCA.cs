/// <summary>The record of a maker of equipment.</summary>
public class ManufacturerBaseCA : CABase
{
    public string name = "";
    public string icon = "";
}
