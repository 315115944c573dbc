/// <summary>The position and size of an icon in a line of text.</summary>
public class TextIconConfig
{
    public float x;
    public float y;
    public float size;
}
