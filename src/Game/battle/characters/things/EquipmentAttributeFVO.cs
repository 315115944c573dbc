/// <summary>An attribute of a piece of equipment.</summary>
public class EquipmentAttributeFVO
{
    public string type = "";
    public string numType = "";
    public double num;
}
