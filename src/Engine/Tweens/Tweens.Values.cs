namespace Engine;

public static partial class Tweens
{
    public static Tween Value(float from, float to, float seconds, Action<float> set, object? target = null) =>
        new ValueTween<float>(target, seconds, Blend.Number, () => from, set, to);

    public static Tween Value(Vector3 from, Vector3 to, float seconds, Action<Vector3> set, object? target = null) =>
        new ValueTween<Vector3>(target, seconds, Blend.Space, () => from, set, to);

    public static Tween Value(Color from, Color to, float seconds, Action<Color> set, object? target = null) =>
        new ValueTween<Color>(target, seconds, Blend.Colour, () => from, set, to);

    public static Tween Color(IHasColor thing, Color to, float seconds) =>
        new ValueTween<Color>(thing, seconds, Blend.Colour, () => thing.Color, color => thing.Color = color, to);

    /// <summary>Animates only the opacity.</summary>
    public static Tween Fade(IHasAlpha thing, float to, float seconds) =>
        new ValueTween<float>(thing, seconds, Blend.Number, () => thing.Alpha, alpha => thing.Alpha = alpha, to);

    public static Tween Fill(IHasFill thing, float to, float seconds) =>
        new ValueTween<float>(thing, seconds, Blend.Number, () => thing.FillAmount, amount => thing.FillAmount = amount, to);

    /// <summary>Shows a text letter by letter; tags such as "&lt;b&gt;" take no time and are never cut.</summary>
    public static Tween Type(string text, float seconds, Action<string> set, object? target = null)
    {
        var typed = new TypedText(text);
        var shown = -1;
        return new FreeTween(target, seconds, null, share =>
        {
            var count = (int)MathF.Round(typed.Length * Math.Clamp(share, 0, 1));
            if (count == shown)
                return;
            shown = count;
            set(typed.Start(count));
        }).SetEase(Ease.Linear);
    }

    /// <summary>Calls back after a delay in game time.</summary>
    public static Tween After(float seconds, Action? action, object? target = null) => new FreeTween(target, seconds, null, null).OnComplete(action);

    public static Sequence Sequence() => new();
}
