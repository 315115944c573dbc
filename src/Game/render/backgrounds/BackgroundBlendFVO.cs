/// <summary>A colour that lies over the whole picture.</summary>
public class BackgroundBlendFVO
{
    public Enum_Blend.Enum_BlendType typeEnum;
    public Color color = Color.White;
    public string type = "";
    public string hexadecimalRGB = "";
    public double alpha;
    public bool isUpdown;
    public double range;
    public bool gradient;

    /// <summary>Reads the colour, with "#" or without; false when it is none.</summary>
    public bool SetColor()
    {
        var isColor = Color.TryParse("#" + hexadecimalRGB.TrimStart('#'), out var parsed);
        if (isColor)
            color = parsed;
        return isColor;
    }

    public void SetTypeEnum()
    {
        if (type is "normal" or "multiply" or "overlay")
            typeEnum = Enum.Parse<Enum_Blend.Enum_BlendType>(type);
    }
}
