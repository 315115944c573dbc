using Plume;

// The colours of figures.
public static partial class TweenTools
{
    public static Tween SkelAnimationDOColorCallback(UISkelAnimation skel, string colorStr, float duration, Action? luaFunction, int ease = 0, bool isRecord = false) =>
        Record(Tint(skel, Parse(colorStr), duration, luaFunction).SetEase((Ease)ease), isRecord);

    public static Tween DOFadeColorCallback(UISkelAnimation skel, Color endColor, float duration, Action? function, bool isRecord = false) =>
        Record(Tint(skel, endColor, duration, function), isRecord);

    /// <summary>Fades a figure's alpha, in the given colour.</summary>
    public static Tween DOFadeSkelCallback(UISkelAnimation skel, string colorStr, float startA, float endA, float duration, Action? function, bool isRecord = false)
    {
        var color = Parse(colorStr);
        return Record(Tweens.Value(startA, endA, duration, alpha => skel.SetColor(color.WithAlpha(alpha)), skel).OnComplete(Safe(function, skel)), isRecord);
    }

    private static Tween Tint(UISkelAnimation skel, Color end, float duration, Action? function) =>
        Tweens.Value(skel.color, end, duration, color => skel.color = color, skel).OnComplete(Safe(function, skel));
}
