namespace Plume;

/// <summary>Operations on all widgets of a hierarchy.</summary>
public static class UIBaseUtils
{
    /// <summary>Loads the sprites of all images from an object down.</summary>
    public static void RefreshUiImageDefaultRes(SceneObject transform)
    {
        transform.Get<UIImg>()?.LoadDefaultRes();
        foreach (var child in transform.Children)
            RefreshUiImageDefaultRes(child);
    }
}
