/// <summary>Holds a text. The game doesn't use this.</summary>
public class DrawText : Component
{
    public string text = "";
}
