/// <summary>Shows its drawing from the side, whichever way what carries it turns, and mirrors it for the way to the left.</summary>
public class SideOn : Component
{
    private const float Turned = 0.2f;

    protected override void OnAfterFrame()
    {
        if (Owner.Parent is not { } carrier)
            return;
        Owner.Rotation = Quaternion.Identity;
        var ahead = carrier.Forward.x;
        // Whoever comes nearer or goes away keeps his side.
        if (MathF.Abs(ahead) > Turned)
            Owner.LocalScale = Owner.LocalScale with { x = MathF.CopySign(Owner.LocalScale.x, ahead) };
    }
}
