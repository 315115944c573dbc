/// <summary>A plant that moves a little.</summary>
public class HomePlantCA : HomeCreatureCA
{
    public string animationName = "";
}
