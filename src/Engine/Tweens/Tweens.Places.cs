namespace Engine;

public static partial class Tweens
{
    public static Tween Move(SceneObject thing, Vector3 to, float seconds) =>
        new ValueTween<Vector3>(thing, seconds, Blend.Space, () => thing.Position, place => thing.Position = place, to);

    public static Tween MoveLocal(SceneObject thing, Vector3 to, float seconds) =>
        new ValueTween<Vector3>(thing, seconds, Blend.Space, () => thing.LocalPosition, place => thing.LocalPosition = place, to);

    // These change only one axis, so that other tweens can animate the others at the same time.
    public static Tween MoveX(SceneObject thing, float to, float seconds) =>
        new ValueTween<float>(thing, seconds, Blend.Number, () => thing.Position.x, x => thing.Position = thing.Position with { x = x }, to);

    public static Tween MoveY(SceneObject thing, float to, float seconds) =>
        new ValueTween<float>(thing, seconds, Blend.Number, () => thing.Position.y, y => thing.Position = thing.Position with { y = y }, to);

    public static Tween MoveZ(SceneObject thing, float to, float seconds) =>
        new ValueTween<float>(thing, seconds, Blend.Number, () => thing.Position.z, z => thing.Position = thing.Position with { z = z }, to);

    public static Tween MoveLocalX(SceneObject thing, float to, float seconds) =>
        new ValueTween<float>(thing, seconds, Blend.Number, () => thing.LocalPosition.x, x => thing.LocalPosition = thing.LocalPosition with { x = x }, to);

    public static Tween MoveLocalY(SceneObject thing, float to, float seconds) =>
        new ValueTween<float>(thing, seconds, Blend.Number, () => thing.LocalPosition.y, y => thing.LocalPosition = thing.LocalPosition with { y = y }, to);

    public static Tween MoveLocalZ(SceneObject thing, float to, float seconds) =>
        new ValueTween<float>(thing, seconds, Blend.Number, () => thing.LocalPosition.z, z => thing.LocalPosition = thing.LocalPosition with { z = z }, to);

    /// <summary>Moves a rectangle relative to its anchors.</summary>
    public static Tween MoveAnchored(RectLayout rect, Vector2 to, float seconds) =>
        new ValueTween<Vector2>(rect, seconds, Blend.Plane, () => rect.AnchoredPosition, place => rect.AnchoredPosition = place, to);

    public static Tween Scale(SceneObject thing, Vector3 to, float seconds) =>
        new ValueTween<Vector3>(thing, seconds, Blend.Space, () => thing.LocalScale, scale => thing.LocalScale = scale, to);

    /// <summary>Rotates by the smaller angle around each axis.</summary>
    public static Tween Rotate(SceneObject thing, Vector3 angles, float seconds) =>
        new ValueTween<Vector3>(thing, seconds, Blend.Angles, () => thing.EulerAngles, turn => thing.EulerAngles = turn, angles);

    public static Tween RotateLocal(SceneObject thing, Vector3 angles, float seconds) =>
        new ValueTween<Vector3>(thing, seconds, Blend.Angles, () => thing.LocalEulerAngles, turn => thing.LocalEulerAngles = turn, angles);

    public static Tween LookAt(SceneObject thing, Vector3 point, float seconds)
    {
        Quaternion from = default, to = default;
        return new FreeTween(
            thing, seconds, () => (from, to) = (thing.Rotation, Quaternion.LookRotation(point - thing.Position)),
            share => thing.Rotation = Quaternion.Slerp(from, to, share));
    }

    /// <summary>Jumps to a local position, in a number of hops with the given height.</summary>
    public static Tween Jump(SceneObject thing, Vector3 to, float height, int jumps, float seconds)
    {
        Vector3 from = default;
        return new FreeTween(thing, seconds, () => from = thing.LocalPosition, share =>
        {
            var hop = share * Math.Max(1, jumps) % 1;
            thing.LocalPosition = Vector3.Lerp(from, to, share) + new Vector3(0, share >= 1 ? 0 : 4 * height * hop * (1 - hop), 0);
        }).SetEase(Ease.Linear);
    }

    /// <summary>Shakes the object around its local position.</summary>
    /// <param name="vibrato">The number of oscillations per second.</param>
    /// <param name="randomness">The maximum deviation of an oscillation from the direction of the previous one, in degrees.</param>
    /// <param name="snaps">Rounds the offsets to whole numbers.</param>
    public static Tween Shake(SceneObject thing, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadesOut = true, bool snaps = false) =>
        Shake(thing, () => thing.LocalPosition, place => thing.LocalPosition = place, strength, seconds, vibrato, randomness, fadesOut, snaps);

    /// <summary>Shakes the object's rotation, by the given number of degrees around each axis.</summary>
    public static Tween ShakeRotation(SceneObject thing, Vector3 strength, float seconds, int vibrato = 10) =>
        Shake(thing, () => thing.LocalEulerAngles, turn => thing.LocalEulerAngles = turn, strength, seconds, vibrato, randomness: 90, fadesOut: true, snaps: false);

    private static Tween Shake(object target, Func<Vector3> get, Action<Vector3> set, Vector3 strength, float seconds, int vibrato, float randomness, bool fadesOut, bool snaps)
    {
        Vector3 from = default;
        var swings = Math.Max(2, (int)MathF.Ceiling(vibrato * seconds));
        var seed = Random.Shared.Next();
        return new FreeTween(target, seconds, () => from = get(), share =>
        {
            var place = Math.Clamp(share, 0, 1) * swings;
            var swing = (int)place;
            var offset = Vector3.Lerp(Swing(swing), Swing(swing + 1), Easing.At(Ease.InOutSine, place - swing)) * strength;
            if (snaps)
                offset = new(MathF.Round(offset.x), MathF.Round(offset.y), MathF.Round(offset.z));
            set(from + offset);
        }).SetEase(Ease.Linear);

        Vector3 Swing(int number)
        {
            // The first and the last position are those at rest.
            if (number <= 0 || number >= swings)
                return default;
            var angle = (45 + number * 180 + randomness * Noise(number)) * MathF.PI / 180;
            var left = fadesOut ? 1 - (float)number / swings : 1;
            return new Vector3(MathF.Cos(angle), MathF.Sin(angle), Noise(number + swings)) * left;
        }

        float Noise(int number)
        {
            var bits = (uint)(seed + number * 0x9e3779b1);
            bits = (bits ^ (bits >> 15)) * 0x85ebca6b;
            bits = (bits ^ (bits >> 13)) * 0xc2b2ae35;
            return (bits ^ (bits >> 16)) / (float)uint.MaxValue * 2 - 1;
        }
    }
}
