/// <summary>A window of a coach's model.</summary>
public class HomeCoachGlassName
{
    public string name = "";
}
