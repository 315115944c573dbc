namespace tarn.home;

public partial class HomeFurniture
{
    private const string Bubble = "ToolBubble";

    /// <summary>The buttons over it, when a screen has given it some.</summary>
    public FurnitureClickButton? ClickButton;

    /// <summary>A staged scene that plays as soon as the piece is visible.</summary>
    public string timelinePath = "";
    public bool changeEffectFlag, isEffectShow;

    public void SetActive(bool isActive)
    {
        if (Alive(container))
            container.SetActive(isActive);
    }

    public void SetSubViewNum(int number)
    {
        if (skinCA is not null)
            viewPart.SetSubViewNum(number, skinCA);
    }

    public void SetFurnitureTL(string tlPath) => timelinePath = tlPath;

    public void SetFurnitureEffectVisible(bool isVisible) => (changeEffectFlag, isEffectShow) = (true, isVisible);

    public void PlayAnim(string name) => viewPart.PlayAnimation(name, 0);

    public void PlayAnimationByState(int state, float time) => viewPart.PlayAnimationByState(state, time);

    public void PlayAnimationWithCallBackByState(int state, float time, Action? callBack) => viewPart.PlayAnimationWithCallBackByState(state, time, callBack);

    public int GetCurAnimState() => viewPart?.animationState ?? 0;

    /// <summary>Shows or hides a part, and sets the picture in its frame.</summary>
    public void RefreshFurPhotoFrame(int index, bool state, string iconPath)
    {
        if (PartOf(index) is not { } part)
            return;
        part.SetActive(state);
        // Widgets outside panels don't hold their pictures, so the piece does.
        Resources.GetRes<Sprite>(iconPath, this);
        part.Child(0)?.Find(Bubble)?.Child(0)?.Get<Plume.UISprite>()?.SetSprite(iconPath);
    }

    public void ChangeLight(Color color)
    {
        if (PartOf(0)?.Child(0)?.Find("Point Light") is not { } lamp)
            return;
        if (lamp.Get<Light>() is { } light)
            light.Color = color;
        // Lights only affect meshes; among sprites, the light is a sprite as well.
        if (lamp.Get<SpriteRenderer>() is { } shine)
            shine.Color = color.WithAlpha(shine.Color.a);
    }

    public void ChangeMaterial(string path)
    {
        if (PartOf(0)?.Child(1)?.Get<Renderer>() is { } renderer)
            renderer.Material = Resources.GetRes<Material>(path, this);
    }

    /// <summary>One of its models, without counting its creatures.</summary>
    internal SceneObject? PartOf(int index) => view?.Children.Where(child => child != viewPart.CreatureHolder).ElementAtOrDefault(index);
}
