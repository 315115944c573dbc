namespace Engine;

/// <summary>Something on a canvas that a person uses. It changes the picture of its <see cref="Face"/> with its state.</summary>
public abstract class Control : Component, IPointerTarget
{
    private bool isInside, isHeld;
    private ControlState? shown;
    private Color captionAtRest;

    /// <summary>The image that changes; the object's own one when none was set.</summary>
    public Image? Face { get; set; }

    /// <summary>The picture at rest; the face's own one when none was set.</summary>
    public Sprite? NormalSprite { get; set; }

    public Sprite? HoverSprite { get; set; }

    public Sprite? PressedSprite { get; set; }

    public Sprite? DisabledSprite { get; set; }

    /// <summary>What moves down a little while the control is pressed.</summary>
    public RectLayout? PressedPart { get; set; }

    /// <summary>Shows only while the pointer or the keyboard is on the control.</summary>
    public SceneObject? HoverPart { get; set; }

    /// <summary>What is written on the control; it has a colour of its own while the control can't be used.</summary>
    public Label? Caption { get; set; }

    public Color DisabledCaptionColor { get; set; } = Color.White;

    public float PressDepth { get; set; } = 4;

    public bool Interactable { get; set; } = true;

    /// <summary>Whether it has the keyboard focus.</summary>
    public bool IsSelected { get; private set; }

    public ControlState Look => !CanBeUsed ? ControlState.Disabled
        : isHeld && isInside ? ControlState.Pressed
        : isInside || IsSelected ? ControlState.Hovered : ControlState.Normal;

    public event Action<ControlState>? StateChanged;

    /// <summary>Whether it and all groups around it let it be used.</summary>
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
        isInside = kind switch { PointerKind.Enter => true, PointerKind.Exit => false, _ => isInside };
        isHeld = kind switch { PointerKind.Down => true, PointerKind.Up => false, _ => isHeld };
        if (CanBeUsed)
        {
            if (kind == PointerKind.Down)
                PointerEvents.Select(this);
            Use(kind, pointer);
        }
        ShowState();
    }

    /// <summary>What the control does with the pointer while it can be used.</summary>
    protected virtual void Use(PointerKind kind, PointerState pointer) { }

    /// <summary>What it does with keys and letters while it has the keyboard focus and can be used.</summary>
    internal virtual void Write(InputEvent happened) { }

    protected virtual void OnSelected(bool selected) { }

    protected internal override void OnCreated()
    {
        Face ??= Owner.Get<Image>();
        NormalSprite ??= Face?.Sprite;
    }

    protected internal override void OnDisabled()
    {
        isInside = isHeld = false;
        if (PointerEvents.Selected == this)
            PointerEvents.Select(null);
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
        if (state == shown)
            return;
        if (PressedPart is not null && (shown == ControlState.Pressed) != (state == ControlState.Pressed))
            PressedPart.AnchoredPosition += new Vector2(0, state == ControlState.Pressed ? -PressDepth : PressDepth);
        ShowCaption(state);
        shown = state;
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
            (captionAtRest, Caption.Color) = (Caption.Color, DisabledCaptionColor);
        // Other code may have set another colour meanwhile, which stays.
        else if (shown == ControlState.Disabled && Caption.Color == DisabledCaptionColor)
            Caption.Color = captionAtRest;
    }

    private Sprite? SpriteOf(ControlState state) => state switch
    {
        ControlState.Hovered => HoverSprite,
        ControlState.Pressed => PressedSprite,
        ControlState.Disabled => DisabledSprite,
        _ => NormalSprite,
    };
}
