/// <summary>A state that a piece of furniture can be switched to.</summary>
public class HomeFurnitureAnimationInfo
{
    [Obsolete, Property("动画按钮名称")] public string buttonName = "";
    [Obsolete, Picture("动画按钮图标")] public string icon = "";
    [Property("动画名称")] public string animationName = "";
}
