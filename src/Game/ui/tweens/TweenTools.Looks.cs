using System.Globalization;
using Plume;

// Colours, alpha, progress bars, counting texts and volume.
public static partial class TweenTools
{
    private const float LeastToCatch = 0.01f;

    /// <summary>Fades everything below an object. If it fades out, it stops catching the pointer immediately.</summary>
    public static Tween DOFade(SceneObject transform, float endValue, float duration, bool isRecord = false)
    {
        var group = transform.GetOrAdd<CanvasGroup>();
        group.CatchesPointer = endValue > LeastToCatch;
        return Record(Tweens.Fade(group, endValue, duration), isRecord);
    }

    /// <summary>Fades an image's alpha, in its own colour, in white, or in the given colour.</summary>
    public static Tween DOFadeCallback(SceneObject transform, float startValue, float endValue, float duration, Action? luaFunction, int ease, bool isRecordColor, string colorStr, bool isRecord = false)
    {
        var image = transform.Get<Image>()!;
        var color = isRecordColor ? image.Color : colorStr == "" ? Color.White : Parse(colorStr);
        return Fade(image, color.WithAlpha(startValue), endValue, duration, luaFunction, ease, isRecord);
    }

    public static Tween ImageDOFadeCallback(SceneObject transform, float r, float g, float b, float aStart, float aEnd, float duration, Action? luaFunction, int ease = 0, bool isRecord = false) =>
        Fade(transform.Get<Image>()!, new(r, g, b, aStart), aEnd, duration, luaFunction, ease, isRecord);

    public static Tween ImageDOColorCallback(UIImg image, string colorStr, float duration, Action? luaFunction, int ease = 0, bool isRecord = false) =>
        Record(Tweens.Color(image.Img!, Parse(colorStr), duration).SetEase((Ease)ease).OnComplete(Safe(luaFunction, image)), isRecord);

    public static Tween DOFadeColorCallback(UIImg image, Color endColor, float duration, Action? function, bool isRecord = false) =>
        Record(Tweens.Color(image.Img!, endColor, duration).OnComplete(Safe(function, image)), isRecord);

    public static Tween DOFadeSound(AudioSource audioSource, float duration, float targetVolume, Action? function, bool isRecord = false) =>
        Record(Tweens.Value(audioSource.Volume, targetVolume, duration, volume => audioSource.Volume = volume, audioSource).OnComplete(Safe(function, audioSource)), isRecord);

    /// <summary>Fills a progress bar. The update callback gets the remaining seconds.</summary>
    public static Tween DoImgProgressbar(UIImg image, float start, float end, float duration, Action? complete, Action<float>? update, Action? kill, bool isRecord = false) =>
        Progress(image, start, end, duration, image.SetFilledImgAmount, complete, update, kill, isRecord);

    /// <summary>Changes a number in a text gradually. The update callback gets the remaining seconds.</summary>
    public static Tween DoTextProgress(UITxt text, float start, float end, float duration, Action? complete, Action<float>? update, Action? kill, bool isRecord = false, string? format = "")
    {
        var shown = string.IsNullOrEmpty(format) ? "f2" : format;
        return Progress(text, start, end, duration, value => text.SetText(value.ToString(shown, CultureInfo.InvariantCulture)), complete, update, kill, isRecord);
    }

    private static Tween Fade(Image image, Color start, float end, float duration, Action? function, int ease, bool isRecord)
    {
        image.Color = start;
        return Record(Tweens.Fade(image, end, duration).SetEase((Ease)ease).OnComplete(Safe(function, image)), isRecord);
    }

    private static Tween Progress(UIBase widget, float start, float end, float duration, Action<float> show, Action? complete, Action<float>? update, Action? kill, bool isRecord)
    {
        var begun = Clock.StepCount;
        update = Safe(update, widget);
        var tween = Tweens.Value(start, end, duration, value =>
        {
            show(value);
            update?.Invoke(duration - (Clock.StepCount - begun) * Clock.Step);
        }, widget);
        return Record(tween.SetEase(Ease.Linear).InSteps().OnComplete(Safe(complete, widget)).OnKill(Safe(kill, widget)), isRecord);
    }
}
