/// <summary>The record of armour, and of the line around who wears it.</summary>
public class BuffSuperArmorCA : BuffSustainCA
{
    public bool enableOutline;
    public int lineColorR;
    public int lineColorG;
    public int lineColorB;
    public double lineColorA;
    public double outlineWidth;

    public float lineColorRNormalized => lineColorR / 255f;
    public float lineColorGNormalized => lineColorG / 255f;
    public float lineColorBNormalized => lineColorB / 255f;
}
