/// <summary>A small creature and the space that a touch finds it in.</summary>
public class HomeCreatureCA : CABase
{
    public string resDir = "";
    public double boundX;
    public double boundY;
}
