namespace Engine;

// Inertia, wheel scrolling, and the elastic resistance beyond the ends of the content.
public sealed partial class ScrollView
{
    private const float MinSpeed = 8;
    private const float GlideTime = 0.06f;
    private const float MeasureTime = 0.04f;

    /// <summary>The fraction of its speed that the content keeps per second after the release.</summary>
    private const float Deceleration = 0.135f;

    /// <summary>The time in seconds that content beyond its end takes to return.</summary>
    private const float ReturnTime = 0.1f;

    /// <summary>How far the content follows the pointer beyond its end, as a fraction of the movement. It decreases with the distance.</summary>
    private const float Resistance = 0.55f;

    protected internal override void OnFrame()
    {
        var seconds = Clock.RealDelta;
        if (Content is null || seconds <= 0)
            return;
        var place = Content.AnchoredPosition;
        if (IsHeld)
        {
            // Smoothed, so that a pointer which rests before the release doesn't throw the content.
            _dragVelocity = Vector2.Lerp(_dragVelocity, (place - _lastPosition) / seconds, 1 - MathF.Exp(-seconds / MeasureTime));
            _lastPosition = place;
            return;
        }
        if (Input.ButtonPressed() && PointerEvents.Pointer.PressedHit?.IsUnder(Owner) == true)
            Stop();
        if (_glidesTo is { } end)
            Glide(place, end, seconds);
        else
            Roll(place, seconds);
    }

    // Other code may have moved the content.
    protected internal override void OnAfterFrame() => NotifyMoved();

    private void Glide(Vector2 place, Vector2 end, float seconds)
    {
        var next = Vector2.Lerp(place, end, 1 - MathF.Exp(-seconds / GlideTime));
        if (Vector2.Distance(next, end) >= 0.5f)
        {
            MoveTo(next);
            return;
        }
        _glidesTo = null;
        MoveTo(OnPixels(end));
    }

    private void Roll(Vector2 place, float seconds)
    {
        var (low, high) = Range;
        var (next, moving) = (place, Velocity);
        if (Horizontal)
            (next.x, moving.x) = Roll(place.x, moving.x, low.x, high.x, seconds);
        if (Vertical)
            (next.y, moving.y) = Roll(place.y, moving.y, low.y, high.y, seconds);
        if (Velocity != default && moving == default)
            next = OnPixels(next);
        Velocity = moving;
        MoveTo(next);
    }

    private (float Place, float Speed) Roll(float place, float speed, float low, float high, float seconds)
    {
        var end = Math.Clamp(place, low, high);
        var over = place - end;
        if (over == 0)
        {
            speed *= MathF.Pow(Deceleration, seconds);
            place += speed * seconds;
            return (place, MathF.Abs(speed) < MinSpeed ? 0 : speed);
        }
        if (MathF.Abs(over) < 0.5f && MathF.Abs(speed) < MinSpeed * 2)
            return (end, 0);
        // A critically damped spring: returns as fast as possible without oscillating.
        var stiffness = 2 / ReturnTime;
        var (pull, left) = (speed + stiffness * over, MathF.Exp(-stiffness * seconds));
        return (end + (over + pull * seconds) * left, (speed - stiffness * pull * seconds) * left);
    }

    /// <summary>Converts the dragged position of the content to the position with elastic resistance, or the reverse.</summary>
    private Vector2 Stretch(Vector2 place, bool isBack)
    {
        var end = Inside(place);
        if (place == end || Window is not { } window)
            return end;
        return new(end.x + Stretch(place.x - end.x, window.Width, isBack), end.y + Stretch(place.y - end.y, window.Height, isBack));
    }

    private static float Stretch(float over, float room, bool isBack)
    {
        if (over == 0 || room <= 0)
            return 0;
        var share = MathF.Abs(over) / room;
        share = isBack ? share / (Resistance * MathF.Max(0.01f, 1 - share)) : 1 - 1 / (Resistance * share + 1);
        return MathF.CopySign(share * room, over);
    }

    // At rest, the content is aligned with the pixels, so that texts are sharp.
    private Vector2 OnPixels(Vector2 place)
    {
        var scale = Owner.GetAbove<Canvas>()?.Root.ScaleFactor ?? 1;
        return Inside(new(MathF.Round(place.x * scale) / scale, MathF.Round(place.y * scale) / scale));
    }
}
