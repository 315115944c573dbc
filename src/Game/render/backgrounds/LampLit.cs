/// <summary>
/// Shows the row of scenery on its object only where the train's lamp shines, which goes with the camera. The material's mask says
/// where that is, in the space of the object's parent.
/// </summary>
public class LampLit : Component
{
    private System.Numerics.Matrix4x4 last;

    protected override void OnAfterFrame()
    {
        if (Owner.Parent is not { } plane || Camera.Main?.Owner.Position.x is not { } x || !System.Numerics.Matrix4x4.Invert(plane.ToWorld, out var toMask))
            return;
        // What is farther away has its scale for that, and passes more slowly.
        toMask *= System.Numerics.Matrix4x4.CreateTranslation((plane.LocalPosition.x - x) / plane.LossyScale.x, 0, 0);
        if (toMask == last)
            return;
        last = toMask;
        foreach (var copy in Owner.Get<SceneryRow>()?.Copies ?? [])
            copy.Values.Set("_SoftMask_PosWSToMask", toMask);
    }
}
