namespace Plume;

public partial class UIBase
{
    public void SetPosition(Vector3 position) => Owner.Position = position;

    public void SetPositionX(float x) => Owner.Position = Owner.Position with { x = x };

    public void SetPositionY(float y) => Owner.Position = Owner.Position with { y = y };

    public void SetLocalPosition(Vector3 position) => Owner.LocalPosition = position;

    public void SetLocalPositionOffset(float x, float y) => Owner.LocalPosition += new Vector3(x, y, 0);

    /// <summary>Sets the x position as designed; on a wider screen the widget can keep its distance to one side.</summary>
    /// <param name="left">1 for the right side, -1 for the left, 0 for neither; otherwise the nearer side if the widget is far out.</param>
    public void SetLocalPositionX(float x, int left) =>
        Owner.LocalPosition = Owner.LocalPosition with { x = Anchored(x, left, ParentSize.x - Screen.DesignWidth, 500) };

    public void SetLocalPositionY(float y, int top) =>
        Owner.LocalPosition = Owner.LocalPosition with { y = Anchored(y, top, ParentSize.y - Screen.DesignHeight, 300) };

    public void SetAnchoredPosition(Vector2 position) => Rect!.AnchoredPosition = position;

    public void SetAnchoredPositionX(float x) => Rect!.AnchoredPosition = Rect.AnchoredPosition with { x = x };

    public void SetAnchoredPositionY(float y) => Rect!.AnchoredPosition = Rect.AnchoredPosition with { y = y };

    public Vector2 GetAnchoredPosition() => Rect!.AnchoredPosition;

    public float GetAnchoredPositionX() => Rect!.AnchoredPosition.x;

    public float GetAnchoredPositionY() => Rect!.AnchoredPosition.y;

    /// <summary>The widget's position on the screen in pixels.</summary>
    public Vector2 GetScreenPos()
    {
        if (Partner.Manager<UIManager>().UICamera is not { } camera)
            return default;
        // Most canvases are in screen space, without a camera.
        if (Owner.GetAbove<Canvas>() is { } canvas)
            return canvas.ToScreen(Owner.Position);
        var place = camera.WorldToScreen(Owner.Position);
        return new(place.x, place.y);
    }

    public void SetWidthHeight(float width, float height) => Rect!.SizeDelta = new(width, height);

    public void SetSize(Vector2 size) => Rect!.SizeDelta = size;

    public void SetWidth(float width) => Rect!.Width = width;

    public void SetHeight(float height) => Rect!.Height = height;

    public void SetLocalScale(Vector3 scale) => Owner.LocalScale = scale;

    public void SetLocalScale(float x, float y, float z, float tweenTime = 0, Action? onComplete = null)
    {
        _localScale = new(x, y, z);
        if (tweenTime > 0)
            Tweens.Scale(Owner, _localScale, tweenTime).SetEase(Ease.OutBack).OnComplete(Guarded(onComplete));
        else
            Owner.LocalScale = _localScale;
    }

    public void SetLocalEulerAngles(Vector3 angles)
    {
        if (CachedTransform is not null)
            CachedTransform.LocalEulerAngles = angles;
    }

    public void SetLocalEulerAngles(float z) => SetLocalEulerAngles(new Vector3(0, 0, z));

    public void SetUpDirection(Vector3 up)
    {
        if (CachedTransform is not null)
            CachedTransform.Rotation = Quaternion.LookRotation(up, -CachedTransform.Forward) * Quaternion.Euler(90, 0, 0);
    }

    public void SetParent(SceneObject parent) => Owner.SetParent(parent);

    private Vector2 ParentSize => Owner.Parent?.Rect?.Size ?? new(Screen.DesignWidth, Screen.DesignHeight);

    private static float Anchored(float value, int side, float wider, float farOut)
    {
        var outside = MathF.Abs(value) + wider * 0.5f;
        return side switch
        {
            1 => outside,
            -1 => -outside,
            0 => value,
            _ => MathF.Abs(value) > farOut && MathF.Abs(wider) > 0.1f ? MathF.Sign(value) * outside : value,
        };
    }
}
