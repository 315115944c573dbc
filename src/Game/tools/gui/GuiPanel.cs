/// <summary>The base of panels for developers, which call <see cref="Gui"/> in each frame.</summary>
public abstract class GuiPanel : Component
{
    protected Vector2 Size => Owner.Rect!.Size;

    protected override void OnFrame() => Gui.Draw(Owner, OnGui);

    /// <summary>Calls <see cref="Gui"/> for each widget.</summary>
    protected abstract void OnGui();
}
