/// <summary>A small panel for developers that says anew in each frame what it shows.</summary>
public abstract class GuiPanel : Component
{
    /// <summary>What the panel has room for.</summary>
    protected Vector2 Size => Owner.Rect!.Size;

    protected override void OnFrame() => Gui.Draw(Owner, OnGui);

    /// <summary>Calls <see cref="Gui"/> for each widget.</summary>
    protected abstract void OnGui();
}
