/// <summary>A window of a coach's model.</summary>
public class HomeCoachGlassName
{
    [Property("名字")] public string name = "";
}
