/// <summary>
/// Keeps the row of scenery on its object in the light of the train's lamp, which goes with the camera. The material's mask says
/// what the lamp reaches, in the space of the whole picture.
/// </summary>
public class LampLit : Component
{
    private float lastX = float.NaN;
    private int lastMove = -1;

    protected override void OnAfterFrame()
    {
        if (Camera.Main?.Owner.Position.x is not { } x || x == lastX && Owner.MoveVersion == lastMove)
            return;
        (lastX, lastMove) = (x, Owner.MoveVersion);
        if (!System.Numerics.Matrix4x4.Invert(Owner.ToWorld, out var toMask))
            return;
        // What is farther away has its scale for that, and passes more slowly.
        toMask *= System.Numerics.Matrix4x4.CreateTranslation(-(x - Owner.Position.x) / Owner.LossyScale.x, Owner.LocalPosition.y / Owner.LocalScale.y, 0);
        foreach (var copy in Owner.Get<SceneryRow>()?.Copies ?? [])
            copy.Values.Set("_SoftMask_PosWSToMask", toMask);
    }
}
