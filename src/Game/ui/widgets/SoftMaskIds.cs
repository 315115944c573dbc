namespace Plume;

/// <summary>The names of the properties in a soft mask's shader.</summary>
internal static class SoftMaskIds
{
    public const string Mask_Rect = "_SoftMask_Rect";
    public const string Mask_RectUV = "_SoftMask_RectUV";
    public const string Mask_PosWSToMask = "_SoftMask_PosWSToMask";
}
