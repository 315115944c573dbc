/// <summary>
/// Turns painted scenery towards the battle's camera, wherever that is, since the sprites were painted for a single view. The ground stays below the
/// fighters.
/// </summary>
public class FacesCamera : Component
{
    /// <summary>The camera's height in the view that the scenery was painted for.</summary>
    public float Height { get; set; }

    /// <summary>The camera's position along z in that view.</summary>
    public float Depth { get; set; }

    /// <summary>The position of the lane's middle along z.</summary>
    public float Lane { get; set; }

    protected override void OnAfterFrame()
    {
        if (Camera.Main?.Owner is not { } camera)
            return;
        var (place, turn) = (camera.Position, camera.EulerAngles);
        var ahead = (Lane - place.z) / MathF.Cos(turn.y * MathF.PI / 180);
        var rotation = Quaternion.Euler(AngleBelowHorizon(place.y, ahead) - AngleBelowHorizon(Height, Lane - Depth), turn.y, turn.z);
        Owner.LocalRotation = rotation;
        Owner.LocalPosition = place - rotation * new Vector3(place.x, Height, Depth);
    }

    private static float AngleBelowHorizon(float height, float distance) => MathF.Atan2(height, distance) * 180 / MathF.PI;
}
