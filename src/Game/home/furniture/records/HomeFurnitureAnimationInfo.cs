/// <summary>A state that a piece of furniture can be switched to.</summary>
public class HomeFurnitureAnimationInfo
{
    public string buttonName = "";
    public string icon = "";
    public string animationName = "";
}
