namespace Stages;

/// <summary>Keeps a sprite as large as what the main camera shows.</summary>
public sealed class WholeView : Component
{
    protected override void OnAfterFrame()
    {
        if (Camera.Main is { } camera && Owner.Get<SpriteRenderer>() is { } sprite)
            sprite.Size = new Vector2(camera.Aspect, 1) * (camera.OrthographicSize * 2);
    }
}
