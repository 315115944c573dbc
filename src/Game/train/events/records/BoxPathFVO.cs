/// <summary>A template that a box may look like.</summary>
public class BoxPathFVO
{
    public string path = "";
}
