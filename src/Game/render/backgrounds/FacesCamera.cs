/// <summary>
/// Turns painted scenery to the battle's camera, wherever that looks from, since the pictures were made for one view. The ground stays
/// below the fighters.
/// </summary>
public class FacesCamera : Component
{
    /// <summary>How high the camera stands in the view for which the scenery was painted.</summary>
    public float Height { get; set; }

    /// <summary>How far in front of the world's middle it stands there.</summary>
    public float Depth { get; set; }

    /// <summary>Where the middle of the lane is.</summary>
    public float Lane { get; set; }

    protected override void OnAfterFrame()
    {
        if (Camera.Main?.Owner is not { } camera)
            return;
        var (place, turn) = (camera.Position, camera.EulerAngles);
        var ahead = (Lane - place.z) / MathF.Cos(turn.y * MathF.PI / 180);
        var rotation = Quaternion.Euler(Fall(place.y, ahead) - Fall(Height, Lane - Depth), turn.y, turn.z);
        Owner.LocalRotation = rotation;
        Owner.LocalPosition = place - rotation * new Vector3(place.x, Height, Depth);
    }

    // How many degrees below the horizon the lane is.
    private static float Fall(float height, float distance) => MathF.Atan2(height, distance) * 180 / MathF.PI;
}
