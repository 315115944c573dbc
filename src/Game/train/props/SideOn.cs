/// <summary>Always shows its sprite from the side, however its parent is rotated, and mirrors it when the parent faces left.</summary>
public class SideOn : Component
{
    private const float Turned = 0.2f;

    protected override void OnAfterFrame()
    {
        if (Owner.Parent is not { } carrier)
            return;
        Owner.Rotation = Quaternion.Identity;
        var ahead = carrier.Forward.x;
        // A parent that faces the camera or faces away keeps its side.
        if (MathF.Abs(ahead) > Turned)
            Owner.LocalScale = Owner.LocalScale with { x = MathF.CopySign(Owner.LocalScale.x, ahead) };
    }
}
