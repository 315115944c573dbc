/// <summary>Carries a text.</summary>
public class DrawText : Component
{
    public string text = "";
}
