namespace Engine;

/// <summary>Does something when it is clicked, or when Return is pressed while it is selected.</summary>
public class Button : Control
{
    public event Action? Clicked;

    /// <summary>Clicks the button from code.</summary>
    public void Click()
    {
        if (CanBeUsed)
            Guard.Run(Clicked);
    }

    public void ClearClicked() => Clicked = null;

    public override bool Takes(PointerKind kind) => kind == PointerKind.Click || base.Takes(kind);

    protected override void Use(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.Click)
            Click();
    }

    internal override void Write(InputEvent happened)
    {
        if (happened is { Key: Key.Return, IsDown: true, IsRepeat: false })
            Click();
    }
}
