namespace Plume;

/// <summary>The base of widgets whose picture is a sprite.</summary>
public abstract class SpriteWidget : PictureWidget
{
    protected abstract Sprite? Sprite { get; set; }

    protected override bool IsIntact => Sprite is { IsUsable: true };

    public void SetSprite(string url) => SetPicture(url);

    protected override bool Show(string path)
    {
        Sprite = LoadWidgetRes<Sprite>(path);
        return true;
    }
}
