namespace Engine;

/// <summary>Handles the player's input events: notifies the components under the pointer, and the control with the keyboard focus.</summary>
public static partial class PointerEvents
{
    /// <summary>The seconds within which two clicks are a double click.</summary>
    public const double DoubleClickTime = 0.4;

    /// <summary>The distance in pixels of the window up to which two clicks are a double click.</summary>
    private const float DoubleClickRange = 10;

    private static readonly List<IPointerTarget> Inside = [];
    private static readonly List<IPointerTarget> NowInside = [];
    private static readonly List<SceneObject> Hits = [];
    private static IPointerTarget? _pressed, _clicked, _dragged;
    private static bool _isDown;

    /// <summary>The last click that was meant for what it hit.</summary>
    private static (IPointerTarget? Used, Vector2 Place, double Time) _lastClick;

    /// <summary>The distance in pixels of the window after which a press becomes a drag.</summary>
    private static float DragStart => 10f * Screen.Height / Screen.DesignHeight;

    public static PointerState Pointer { get; private set; } = new();

    /// <summary>Whether the pointer is over an element of a canvas.</summary>
    public static bool IsOverCanvas { get; private set; }

    /// <summary>The topmost canvas element at a screen position, or none.</summary>
    public static SceneObject? At(Vector2 screen) => CanvasTree.Hit(screen);

    /// <summary>The topmost element at the centre of another one: that element itself, or what covers it.</summary>
    public static SceneObject? AtMiddleOf(SceneObject thing) => MiddleOf(thing) is { } place ? At(place) : null;

    internal static Vector2? MiddleOf(SceneObject thing) => thing.Rect is { } rect && thing.GetAbove<Canvas>() is { } canvas ? canvas.ToScreen(rect) : null;

    /// <summary>Adds everything at a screen position: first canvas elements, topmost first, then objects in the world, nearest first.</summary>
    public static void FindAll(Vector2 screen, List<SceneObject> into)
    {
        CanvasTree.HitAll(screen, into);
        HitBox.FindAll(screen, into);
    }

    internal static void Frame()
    {
        while (Input.Next(out var happened))
            Answer(happened);
        // Objects may have moved under a resting pointer.
        MoveTo(Input.Pointer);
    }

    internal static void Reset()
    {
        Inside.Clear();
        Defaults.Clear();
        Pointer = new();
        _pressed = _clicked = _dragged = null;
        _lastClick = default;
        Selected = _below = null;
        _isDown = IsFocusSought = IsOverCanvas = false;
    }

    private static void Answer(in InputEvent happened)
    {
        if (happened.Kind is InputKind.Key or InputKind.Text or InputKind.Draft)
        {
            AnswerKey(happened);
            return;
        }
        if (happened.Kind == InputKind.LetGo)
        {
            LetGo();
            return;
        }
        MoveTo(happened.Place);
        if (happened.Kind == InputKind.Wheel)
        {
            Pointer.Wheel = happened.Turn;
            Send(FindTarget(Pointer.Hit, PointerKind.Wheel), PointerKind.Wheel);
        }
        else if (happened is { Button: 0, IsDown: true })
            Press();
        else if (happened.Button == 0 && _isDown)
            Release();
    }

    private static void MoveTo(Vector2 place)
    {
        Pointer.Delta = place - Pointer.Position;
        Pointer.Position = place;
        Pointer.Wheel = default;
        Pointer.Hit = Find(place);
        Hover();
        if (_isDown)
            Drag();
    }

    // Canvas elements hide the world behind them.
    private static SceneObject? Find(Vector2 screen)
    {
        var hit = CanvasTree.Hit(screen);
        IsOverCanvas = hit is not null;
        if (IsOverCanvas)
            return hit;
        Hits.Clear();
        HitBox.FindAll(screen, Hits, enough: 1);
        return Hits.Count > 0 ? Hits[0] : null;
    }

    private static void Hover()
    {
        NowInside.Clear();
        // By index: an enumerator would allocate memory in every frame.
        for (var place = Pointer.Hit; place is not null; place = place.Parent)
            for (var index = 0; index < place.Components.Count; index++)
                if (place.Components[index] is IPointerTarget target)
                    NowInside.Add(target);
        for (var index = Inside.Count - 1; index >= 0; index--)
        {
            var target = Inside[index];
            if (NowInside.Contains(target))
                continue;
            Inside.RemoveAt(index);
            Send(target, PointerKind.Exit);
        }
        foreach (var target in NowInside)
        {
            if (Inside.Contains(target))
                continue;
            Inside.Add(target);
            Send(target, PointerKind.Enter);
        }
    }

    private static void Press()
    {
        _isDown = true;
        IsFocusSought = false;
        Pointer.PressPosition = Pointer.Position;
        Pointer.PressedHit = Pointer.Hit;
        _pressed = FindTarget(Pointer.Hit, PointerKind.Down);
        _clicked = FindTarget(Pointer.Hit, PointerKind.Click);
        var isOneMore = IsOneMore();
        Pointer.IsSecondPress = isOneMore && !Pointer.IsSecondPress;
        Pointer.IsMeantForAnother = Pointer.IsClickCancelled = isOneMore && _clicked != _lastClick.Used;
        _dragged = FindTarget(Pointer.Hit, PointerKind.Drag);
        Send(_pressed, PointerKind.Down);
        // The click before it may have put the focus elsewhere, where it stays. Buttons and switches need no keys after a click, and leave Return to the default control.
        if (!isOneMore)
            Select(_pressed is Control { CanBeUsed: true } control and not (Button or Toggle) ? control : null);
    }

    // Whether a press belongs to a run of quick clicks
    private static bool IsOneMore() => _lastClick.Used is not null && (Pointer.Position - _lastClick.Place).Length < DoubleClickRange
        && Clock.RealBefore < _lastClick.Time + ((_lastClick.Used as Control)?.RepeatTime ?? DoubleClickTime);

    private static void Drag()
    {
        if (_dragged is null || Pointer.Delta == Vector2.Zero && Pointer.IsDragging)
            return;
        if (!Pointer.IsDragging)
        {
            var movement = Pointer.Position - Pointer.PressPosition;
            if (movement.Length < DragStart)
                return;
            Pointer.IsDragging = true;
            Pointer.DragPosition = Pointer.PressPosition + movement * (DragStart / movement.Length);
            // A drag that another component handles cancels the press, and takes the focus from what was pressed.
            if (_dragged != _pressed)
            {
                Send(_pressed, PointerKind.Up);
                if (Selected == _pressed)
                    Select(null);
                _pressed = null;
                Pointer.IsClickCancelled = true;
            }
            Send(_dragged, PointerKind.BeginDrag);
        }
        Send(_dragged, PointerKind.Drag);
    }

    private static void Release()
    {
        _isDown = false;
        Pointer.ReleasePosition = Pointer.Position;
        if (!Pointer.IsMeantForAnother)
            _lastClick = (Pointer.IsClickCancelled ? null : _clicked, Pointer.PressPosition, Clock.RealNow);
        Send(_pressed, PointerKind.Up);
        if (_clicked is not null && !Pointer.IsClickCancelled && FindTarget(FindClicked(), PointerKind.Click) == _clicked)
            Send(_clicked, PointerKind.Click);
        if (Pointer.IsDragging)
            Send(_dragged, PointerKind.EndDrag);
        Pointer.IsDragging = false;
        Pointer.PressedHit = null;
        _pressed = _clicked = _dragged = null;
    }

    // What was pressed in the world may have walked on, away from a resting pointer.
    private static SceneObject? FindClicked() =>
        Pointer.PressedHit is { Rect: null } && !IsOverCanvas && (Pointer.Position - Pointer.PressPosition).Length < DragStart ? Pointer.PressedHit : Pointer.Hit;

    /// <summary>Ends a press whose release will not be reported.</summary>
    private static void LetGo()
    {
        if (!_isDown)
            return;
        Pointer.IsClickCancelled = true;
        Release();
    }

    private static IPointerTarget? FindTarget(SceneObject? from, PointerKind kind)
    {
        for (var place = from; place is not null; place = place.Parent)
            for (var index = 0; index < place.Components.Count; index++)
                if (place.Components[index] is IPointerTarget target && place.Components[index].IsActiveAndEnabled && target.Takes(kind))
                    return target;
        return null;
    }

    private static void Send(IPointerTarget? target, PointerKind kind)
    {
        if (target is Component component && Alive(component) && target.Takes(kind))
            Guard.Run(static told => told.target.OnPointer(told.kind, Pointer), (target, kind));
    }
}
