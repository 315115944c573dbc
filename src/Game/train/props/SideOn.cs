/// <summary>Always shows its drawing from the side, however its parent turns, and mirrors it when the parent goes to the left.</summary>
public class SideOn : Component
{
    private const float Turned = 0.2f;

    protected override void OnAfterFrame()
    {
        if (Owner.Parent is not { } carrier)
            return;
        Owner.Rotation = Quaternion.Identity;
        var ahead = carrier.Forward.x;
        // A parent that comes nearer or goes away keeps the side that it showed.
        if (MathF.Abs(ahead) > Turned)
            Owner.LocalScale = Owner.LocalScale with { x = MathF.CopySign(Owner.LocalScale.x, ahead) };
    }
}
