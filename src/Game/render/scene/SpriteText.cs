/// <summary>Draws a text just in front of the sprite that it belongs to.</summary>
public class SpriteText : Component
{
    public SceneObject? parent;

    protected override void OnStarted()
    {
        if (parent?.Get<Renderer>() is { } picture && Owner.Get<Renderer>() is { } text)
            text.SortingOrder = picture.SortingOrder + 1;
    }
}
