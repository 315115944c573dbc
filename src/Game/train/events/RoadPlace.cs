using Plume;

/// <summary>Puts things where they belong along the road that the player's train is on.</summary>
internal static class RoadPlace
{
    /// <param name="distance">Before the end of the piece, as the train goes.</param>
    /// <param name="beyond">How much farther on the thing stands.</param>
    public static void Put(SceneObject thing, SceneObject? parent, InternalTrainManager journey, float distance, float beyond, float? scale = null)
    {
        var spline = journey.Spline!;
        var isBackward = journey.InnerTrainCtrl.Direction == SplineDirection.Backward;
        var place = At(distance - beyond);
        // It looks towards the train that comes.
        var facing = Quaternion.LookRotation(At(distance + 1 - beyond) - place).EulerAngles.y;
        thing.SetParent(parent, keepWorld: false);
        thing.LocalEulerAngles = new(0, facing, 0);
        if (scale is { } size)
            thing.LocalScale = new(size, size, size);
        thing.Position = place;

        Vector3 At(float remain) => spline.PointAt(isBackward ? remain : spline.Length - remain);
    }
}
