namespace tarn.home;

/// <summary>Passes pointer events on an object, in the home or beside the track, to its owner's callbacks.</summary>
public class TouchHandler : Component, IPointerTarget
{
    /// <summary>How far the pointer may move between press and release, in pixels.</summary>
    private const float Still = 2;

    private static readonly List<SceneObject> Hits = [];

    private bool _pressed;
    private bool _isLongPress;
    private double _pressedTime;

    public object? data;

    /// <summary>Receives presses before the objects in front of it.</summary>
    public bool isSpecialCharacter;

    public Action<object?>? clickDownAction;
    public Action<object?>? clickUpAction;
    public Action<object?>? clickClickAction;
    public Action<object?>? enterAction;
    public Action<object?>? exitAction;
    public Action? longPressAcion;
    public SceneObject? UI;

    /// <summary>The screen position of the last press.</summary>
    public Vector3 pos;

    public float LongPressDuration = 0.5f;
    public int frameIndex;

    /// <summary>A product that has been recycled stays on the screen until the end of the step, and nothing may happen to it any more.</summary>
    private bool IsThere => data is not Product { isRecycled: true };

    public bool Takes(PointerKind kind) => IsThere && kind is PointerKind.Down or PointerKind.Up or PointerKind.Click or PointerKind.Enter or PointerKind.Exit;

    public void OnPointer(PointerKind kind, PointerState pointer)
    {
        if (pointer.IsMeantForAnother && kind is PointerKind.Down or PointerKind.Up)
            return;
        switch (kind)
        {
            case PointerKind.Down:
                pos = pointer.Position;
                (_pressed, _isLongPress, _pressedTime) = (true, false, Clock.RealNow);
                Pass(pointer, static touch => touch.clickDownAction);
                break;
            case PointerKind.Up:
                Release(pointer);
                break;
            case PointerKind.Click:
                clickClickAction?.Invoke(data);
                break;
            case PointerKind.Enter:
                enterAction?.Invoke(data);
                break;
            case PointerKind.Exit:
                exitAction?.Invoke(data);
                break;
        }
    }

    protected override void OnFrame()
    {
        if (!_pressed || Clock.RealNow - _pressedTime < LongPressDuration)
            return;
        (_pressed, _isLongPress) = (false, true);
        longPressAcion?.Invoke();
    }

    // After a long press the release always counts; otherwise only when the pointer hasn't moved away.
    private void Release(PointerState pointer)
    {
        _pressed = false;
        if (longPressAcion is null)
        {
            if (!pointer.IsClickCancelled && (pointer.Position - (Vector2)pos).Length <= Still)
                Pass(pointer, static touch => touch.clickUpAction);
        }
        else if (_isLongPress)
        {
            _isLongPress = false;
            clickUpAction?.Invoke(data);
        }
    }

    /// <summary>A special character behind the object takes precedence.</summary>
    private void Pass(PointerState pointer, Func<TouchHandler, Action<object?>?> choose)
    {
        Hits.Clear();
        PointerEvents.FindAll(pointer.Position, Hits);
        foreach (var hit in Hits)
            if (hit != pointer.Hit && hit.Get<TouchHandler>() is { isSpecialCharacter: true } special && choose(special) is { } action)
            {
                action(special.data);
                return;
            }
        choose(this)?.Invoke(data);
    }
}
