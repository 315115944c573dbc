namespace Stages;

/// <summary>Lets a flat camera show all of the design in windows of every shape.</summary>
public sealed class WholeDesign : Component
{
    public const float HalfWidth = 9.6f, HalfHeight = 5.4f;

    protected override void OnFrame()
    {
        // Cameras of a part of the window have a shape of their own.
        if (Owner.Get<Camera>() is { View.width: 1 } camera)
            camera.OrthographicSize = MathF.Max(HalfHeight, HalfWidth * Screen.Height / Screen.Width);
    }
}
