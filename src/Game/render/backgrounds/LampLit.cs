/// <summary>
/// Shows the row of scenery on its object only where the train's lamp shines, which goes with the camera. The material's mask says
/// where that is, in the space of the object's parent.
/// </summary>
public class LampLit : Component
{
    private float lastX = float.NaN;

    protected override void OnAfterFrame()
    {
        if (Owner.Parent is not { } plane || Camera.Main?.Owner.Position.x is not { } x || x == lastX || !System.Numerics.Matrix4x4.Invert(plane.ToWorld, out var toMask))
            return;
        lastX = x;
        // What is farther away has its scale for that, and passes more slowly.
        toMask *= System.Numerics.Matrix4x4.CreateTranslation((plane.Position.x - x) / plane.LossyScale.x, 0, 0);
        foreach (var copy in Owner.Get<SceneryRow>()?.Copies ?? [])
            copy.Values.Set("_SoftMask_PosWSToMask", toMask);
    }
}
