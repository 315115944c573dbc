using Plume;

// The colours of figures.
public static partial class TweenTools
{
    public static Tween SkelAnimationDOColorCallback(UISkelAnimation figure, string colorStr, float duration, Action? luaFunction, int ease = 0, bool isRecord = false) =>
        Record(Tint(figure, Parse(colorStr), duration, luaFunction).SetEase((Ease)ease), isRecord);

    public static Tween DOFadeColorCallback(UISkelAnimation figure, Color endColor, float duration, Action? function, bool isRecord = false) =>
        Record(Tint(figure, endColor, duration, function), isRecord);

    /// <summary>Fades a figure's alpha, in the given colour.</summary>
    public static Tween DOFadeSkelCallback(UISkelAnimation figure, string colorStr, float startA, float endA, float duration, Action? function, bool isRecord = false)
    {
        var color = Parse(colorStr);
        return Record(Tweens.Value(startA, endA, duration, alpha => figure.SetColor(color.WithAlpha(alpha)), figure).OnComplete(Safe(function, figure)), isRecord);
    }

    private static Tween Tint(UISkelAnimation figure, Color end, float duration, Action? function) =>
        Tweens.Value(figure.color, end, duration, color => figure.color = color, figure).OnComplete(Safe(function, figure));
}
