/// <summary>
/// Shows the scenery row on its object only where the train's lamp shines. The material's soft mask is that area, in the space of the object's parent.
/// The light fades when the lamp goes out.
/// </summary>
public class LampLit : Component
{
    private const float FadeTime = 0.8f;

    /// <summary>No mask extends farther to the side, in its own space.</summary>
    private const float Reach = 24;

    /// <summary>So far to the left, the light fills the picture.</summary>
    private const float AllLit = 13;

    private (System.Numerics.Matrix4x4 ToMask, float Camera) _last;
    private Plume.InternalTrainManager? _journey;
    private FacesCamera? _scenery;
    private float _light = 1;

    protected override void OnStarted()
    {
        _journey = CBus.Exists ? Partner.ManagerOrNone<TrainManager>()?.InternalTrainManager : null;
        _scenery = Owner.GetAbove<FacesCamera>();
    }

    protected override void OnAfterFrame()
    {
        if (Owner.Parent is not { } plane || (_scenery?.Halt ?? Camera.Main?.Owner.Position.x) is not { } x || !System.Numerics.Matrix4x4.Invert(plane.ToWorld, out var toMask))
            return;
        Fade();
        // Parallax: scenery that is farther away is scaled and moves more slowly.
        toMask *= System.Numerics.Matrix4x4.CreateTranslation((plane.LocalPosition.x - x) / plane.LossyScale.x + Aside(x), 0, 0);
        // The copies follow the camera, even where the light stays.
        if ((toMask, x) == _last)
            return;
        _last = (toMask, x);
        foreach (var copy in Owner.Get<SceneryRow>()?.Copies ?? [])
        {
            copy.Values.Set("_SoftMask_PosWSToMask", toMask);
            // Each copy is a draw call of its own, also where the mask leaves nothing of it.
            copy.IsHidden = MathF.Abs(System.Numerics.Vector3.Transform(copy.Owner.Position, toMask).X) > Reach + copy.Size.x / 2;
        }
    }

    /// <summary>
    /// How far the journey's light lies to the left in the picture. The camera turns around the train and goes along it to the sights, while the light
    /// stays: a sight ahead lies in it, and to one behind it spreads.
    /// </summary>
    private float Aside(float camera)
    {
        if (_journey is not { IsInTrainMap: true, TranCamera: { } rig } || rig.Child(0) is not { LocalPosition.x: var along })
            return 0;
        return camera - rig.Position.x - along + MathF.Min(MathF.Abs(along), AllLit);
    }

    private void Fade()
    {
        var wanted = _scenery is { IsDark: true } || _journey is { IsInTrainMap: true, InnerTrainCtrl.IsDark: true } ? 0 : 1;
        if (_light == wanted || Owner.Get<SceneryRow>() is not { } row)
            return;
        _light = Math.Clamp(_light + (wanted == 0 ? -Clock.Delta : Clock.Delta) / FadeTime, 0, 1);
        foreach (var copy in row.Copies)
            copy.Color = row.Color with { a = row.Color.a * _light };
    }
}
