// Position, rotation and scale.
public static partial class TweenTools
{
    public static Tween DOMove(SceneObject transform, float posX, float posY, float posZ, float duration, bool isRecord = false) =>
        Record(Tweens.Move(transform, new(posX, posY, posZ), duration), isRecord);

    public static Tween DOMoveX(SceneObject transform, float posX, float duration, bool isRecord = false) => Record(Tweens.MoveX(transform, posX, duration), isRecord);

    public static Tween DOMoveXCallback(SceneObject transform, float posX, float duration, Action? function, bool isRecord = false) =>
        Record(Tweens.MoveX(transform, posX, duration).OnComplete(Safe(function, transform)), isRecord);

    public static Tween DOMoveY(SceneObject transform, float posY, float duration, bool isRecord = false) => Record(Tweens.MoveY(transform, posY, duration), isRecord);

    public static Tween DOMoveZ(SceneObject transform, float posZ, float duration, bool isRecord = false) => Record(Tweens.MoveZ(transform, posZ, duration), isRecord);

    public static Tween DOLocalMove(SceneObject transform, float posX, float posY, float posZ, float duration, bool isRecord = false) =>
        Record(Tweens.MoveLocal(transform, new(posX, posY, posZ), duration), isRecord);

    public static Tween DOLocalMoveCallback(SceneObject transform, float posX, float posY, float posZ, float duration, Action? function, int ease = 0, bool isRecord = false) =>
        Record(Tweens.MoveLocal(transform, new(posX, posY, posZ), duration).SetEase((Ease)ease).OnComplete(Safe(function, transform)), isRecord);

    public static Tween DOLocalMoveX(SceneObject transform, float posX, float duration, bool isRecord = false) => Record(Tweens.MoveLocalX(transform, posX, duration), isRecord);

    public static Tween DOLocalMoveXCallback(SceneObject transform, float posX, float duration, Action? OnPlay, Action? OnComplete, int ease = 0, bool isRecord = false) =>
        Record(Tweens.MoveLocalX(transform, posX, duration).SetEase((Ease)ease).OnStart(Safe(OnPlay, transform)).OnComplete(Safe(OnComplete, transform)), isRecord);

    public static Tween DOLocalMoveY(SceneObject transform, float posY, float duration, bool isRecord = false) => Record(Tweens.MoveLocalY(transform, posY, duration), isRecord);

    public static Tween DOLocalMoveYCallback(SceneObject transform, float posY, float duration, Action? OnPlay, Action? OnComplete, bool isRecord = false) =>
        Record(Tweens.MoveLocalY(transform, posY, duration).SetEase(Ease.Linear).OnStart(Safe(OnPlay, transform)).OnComplete(Safe(OnComplete, transform)), isRecord);

    public static Tween DOLocalMoveZ(SceneObject transform, float posZ, float duration, bool isRecord = false) => Record(Tweens.MoveLocalZ(transform, posZ, duration), isRecord);

    public static Tween DOLocalRotate(SceneObject transform, float posX, float posY, float posZ, float duration, bool isRecord = false) =>
        Record(Tweens.RotateLocal(transform, new(posX, posY, posZ), duration), isRecord);

    public static Tween DOScaleCallback(SceneObject transform, float scale, float duration, Action? function, int ease = 0, bool isRecord = false) =>
        Record(Tweens.Scale(transform, new(scale, scale, 1), duration).SetEase((Ease)ease).OnComplete(Safe(function, transform)), isRecord);

    public static Tween DOShakePosition(SceneObject transform, float duration, float posX, float posY, float posZ, int ease, Action? function, int vibrato = 10, float randomness = 90, bool snapping = false, bool fadeOut = true, bool isRecord = false) =>
        Record(Tweens.Shake(transform, new(posX, posY, posZ), duration, vibrato, randomness, fadeOut, snapping).SetEase((Ease)ease).OnComplete(Safe(function, transform)), isRecord);

    public static Tween? CameraDOShakePosition(float duration, float posX, float posY, float posZ, int ease, Action? function, int vibrato = 10, float randomness = 90, bool fadeOut = true, bool isRecord = false) =>
        Camera.Main is { } camera ? DOShakePosition(camera.Owner, duration, posX, posY, posZ, ease, function, vibrato, randomness, false, fadeOut, isRecord) : null;

    public static void SetLocalPos(SceneObject transform, float posX) => transform.LocalPosition = transform.LocalPosition with { x = posX };

    /// <summary>The pointer's y coordinate in a rectangle's local space.</summary>
    public static float ScreenPointToLocalPointInRectangle(SceneObject rectTransform, Camera? camera) =>
        rectTransform.ToLocalPoint(ScreenPointToWorldPointInRectangle(rectTransform, camera)).y;

    /// <summary>Where the ray through the pointer hits a rectangle's plane. The camera is ignored for canvases in screen space.</summary>
    public static Vector3 ScreenPointToWorldPointInRectangle(SceneObject rectTransform, Camera? camera)
    {
        if (rectTransform.GetAbove<Canvas>()?.Root is { } canvas)
            camera = canvas.Place == CanvasPlace.World ? camera : canvas.SeenBy;
        return camera is null ? Input.Pointer : camera.ScreenToPlane(Input.Pointer, rectTransform.Position, rectTransform.Forward) ?? Vector3.Zero;
    }
}
