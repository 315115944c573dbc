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

    /// <summary>Whether the lamp that lights the scenery is out.</summary>
    public bool IsDark { get; set; }

    /// <summary>Where the train halts along the lane. It goes with the camera, but stays when that looks back at a crew that has won.</summary>
    internal float Halt { get; private set; }

    protected override void OnAfterFrame()
    {
        if (Camera.Main?.Owner is not { } camera)
            return;
        var (place, turn) = (camera.Position, camera.EulerAngles);
        var (aside, along) = MathF.SinCos(turn.y * MathF.PI / 180);
        var ahead = (Lane - place.z) / along;
        // What it looks at; it may stand beside that and be turned.
        var middle = place.x + ahead * aside;
        if (!CBus.Exists || Partner.ManagerOrNone<BattleControlManager>()?.currentState != BattleControlManager.State.Victory)
            Halt = middle;
        var rotation = Quaternion.Euler(AngleBelowHorizon(place.y, ahead) - AngleBelowHorizon(Height, Lane - Depth), turn.y, turn.z);
        Owner.LocalRotation = rotation;
        Owner.LocalPosition = place - rotation * new Vector3(middle, Height, Depth);
    }

    private static float AngleBelowHorizon(float height, float distance) => MathF.Atan2(height, distance) * 180 / MathF.PI;
}
