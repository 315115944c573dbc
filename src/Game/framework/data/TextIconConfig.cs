/// <summary>Where a small picture sits in a line of text, and how large it is.</summary>
public class TextIconConfig
{
    public float x;
    public float y;
    public float size;
}
