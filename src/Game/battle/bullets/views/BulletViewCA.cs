/// <summary>The record of how a bullet looks.</summary>
public class BulletViewCA : CABase
{
    public double scale;

    /// <summary>Is mirrored when it flies to the left, so that it never stands on its head.</summary>
    public bool isFlip;

    /// <summary>The name of an <see cref="Enum_Effect.Enum_EffectOrder"/>.</summary>
    public string sortOrder = "";

    /// <summary>Turns into the direction of its flight.</summary>
    public bool isRotate;

    /// <summary>Lies on a flat picture, not in a tilted world.</summary>
    public bool isNotRotateCoordinate;
}
