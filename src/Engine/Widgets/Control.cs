namespace Engine;

/// <summary>An interactive element of a canvas. It changes the sprite of its <see cref="Face"/> with its state.</summary>
public abstract class Control : Component, IPointerTarget
{
    private bool _isInside, _isHeld;
    private ControlState? _shown;
    private Color _captionAtRest;

    /// <summary>The image that shows the state; by default the one on the same object.</summary>
    public Image? Face { get; set; }

    /// <summary>The sprite of the normal state; by default that of the face.</summary>
    public Sprite? NormalSprite { get; set; }

    public Sprite? HoverSprite { get; set; }

    public Sprite? PressedSprite { get; set; }

    public Sprite? DisabledSprite { get; set; }

    /// <summary>A part that moves down slightly while the control is pressed.</summary>
    public RectLayout? PressedPart { get; set; }

    /// <summary>A part that is visible only while the control is hovered or has the keyboard focus.</summary>
    public SceneObject? HoverPart { get; set; }

    /// <summary>The text on the control, which has another colour while the control is disabled.</summary>
    public Label? Caption { get; set; }

    public Color DisabledCaptionColor { get; set; } = Color.White;

    public float PressDepth { get; set; } = 4;

    public bool Interactable { get; set; } = true;

    /// <summary>Whether it gets the keys while no other control has the focus, so that Return presses it. A change counts once the control is enabled anew.</summary>
    public bool IsDefault { get; set; }

    /// <summary>The seconds after a click in which the next one at the same place is meant for this control as well, even if it has gone.</summary>
    public double RepeatTime { get; set; } = PointerEvents.DoubleClickTime;

    /// <summary>Whether it has the keyboard focus.</summary>
    public bool IsSelected { get; private set; }

    public ControlState Look => !CanBeUsed ? ControlState.Disabled
        : _isHeld && _isInside ? ControlState.Pressed
        : _isInside || IsSelected ? ControlState.Hovered : ControlState.Normal;

    public event Action<ControlState>? StateChanged;

    /// <summary>Whether it is enabled and interactable, and so are the canvas groups above it.</summary>
    public bool CanBeUsed
    {
        get
        {
            if (!Interactable || !IsActiveAndEnabled)
                return false;
            for (var place = Owner; place is not null; place = place.Parent)
                if (place.Get<CanvasGroup>() is { Enabled: true } group)
                {
                    if (!group.Interactable)
                        return false;
                    if (group.IsApart)
                        break;
                }
            return true;
        }
    }

    public virtual bool Takes(PointerKind kind) => kind is PointerKind.Enter or PointerKind.Exit or PointerKind.Down or PointerKind.Up;

    public virtual void OnPointer(PointerKind kind, PointerState pointer)
    {
        _isInside = kind switch { PointerKind.Enter => true, PointerKind.Exit => false, _ => _isInside };
        _isHeld = kind switch { PointerKind.Down => true, PointerKind.Up => false, _ => _isHeld };
        if (CanBeUsed)
            Use(kind, pointer);
        ShowState();
    }

    /// <summary>Handles pointer events while the control can be used.</summary>
    protected virtual void Use(PointerKind kind, PointerState pointer) { }

    /// <summary>Handles keyboard events while the control has the focus and can be used.</summary>
    internal virtual void Write(InputEvent happened) { }

    /// <summary>Whether its middle can't be clicked, such as when something else lies over it or when it is off the screen.</summary>
    internal bool IsCovered => PointerEvents.MiddleOf(Owner) is { } place
        && (!Screen.SafeArea.Contains(place) || PointerEvents.At(place)?.IsUnder(Owner) != true);

    protected virtual void OnSelected(bool selected) { }

    protected internal override void OnCreated()
    {
        Face ??= Owner.Get<Image>();
        NormalSprite ??= Face?.Sprite;
    }

    protected internal override void OnEnabled()
    {
        if (IsDefault)
            PointerEvents.AddDefault(this);
    }

    protected internal override void OnDisabled()
    {
        _isInside = _isHeld = false;
        PointerEvents.Leave(this);
        ShowState();
    }

    protected internal override void OnAfterFrame() => ShowState();

    internal void SetSelected(bool selected)
    {
        IsSelected = selected;
        Guard.Run(OnSelected, selected);
    }

    private void ShowState()
    {
        var state = Look;
        if (state == _shown)
            return;
        if (PressedPart is not null && (_shown == ControlState.Pressed) != (state == ControlState.Pressed))
            PressedPart.AnchoredPosition += new Vector2(0, state == ControlState.Pressed ? -PressDepth : PressDepth);
        ShowCaption(state);
        _shown = state;
        if (Alive(Face))
            Face.Sprite = SpriteOf(state) ?? NormalSprite;
        if (Alive(HoverPart))
            HoverPart.SetActive(state == ControlState.Hovered);
        Guard.Run(StateChanged, state);
    }

    private void ShowCaption(ControlState state)
    {
        if (!Alive(Caption))
            return;
        if (state == ControlState.Disabled)
            (_captionAtRest, Caption.Color) = (Caption.Color, DisabledCaptionColor);
        // If other code has changed the colour in the meantime, it is kept.
        else if (_shown == ControlState.Disabled && Caption.Color == DisabledCaptionColor)
            Caption.Color = _captionAtRest;
    }

    private Sprite? SpriteOf(ControlState state) => state switch
    {
        ControlState.Hovered => HoverSprite,
        ControlState.Pressed => PressedSprite,
        ControlState.Disabled => DisabledSprite,
        _ => NormalSprite,
    };
}
