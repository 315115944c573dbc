using Plume;

/// <summary>Places objects along the road of the player's train.</summary>
internal static class RoadPlace
{
    /// <param name="distance">The distance from the end of the piece, in the train's direction.</param>
    /// <param name="beyond">How much farther on the object is placed.</param>
    public static void Put(SceneObject thing, SceneObject? parent, InternalTrainManager journey, float distance, float beyond, float? scale = null)
    {
        var spline = journey.Spline!;
        var isBackward = journey.InnerTrainCtrl.Direction == SplineDirection.Backward;
        var place = At(distance - beyond);
        // It faces the approaching train.
        var facing = Quaternion.LookRotation(At(distance + 1 - beyond) - place).EulerAngles.y;
        thing.SetParent(parent, keepWorld: false);
        thing.LocalEulerAngles = new(0, facing, 0);
        if (scale is { } size)
            thing.LocalScale = new(size, size, size);
        thing.Position = place;

        Vector3 At(float remain) => spline.PointAt(isBackward ? remain : spline.Length - remain);
    }
}
