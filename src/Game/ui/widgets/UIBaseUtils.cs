namespace Plume;

/// <summary>What is done to all widgets of a tree.</summary>
public static class UIBaseUtils
{
    /// <summary>Loads the pictures of all images from an object down.</summary>
    public static void RefreshUiImageDefaultRes(SceneObject transform)
    {
        transform.Get<UIImg>()?.LoadDefaultRes();
        foreach (var child in transform.Children)
            RefreshUiImageDefaultRes(child);
    }
}
