namespace Engine;

/// <summary>A switch with a mark that is visible while it is on.</summary>
public sealed class Toggle : Control
{
    private bool _isOn;

    /// <summary>The object that is visible while the toggle is on.</summary>
    public SceneObject? Mark { get; set; }

    /// <summary>The name of a group: of the toggles with the same group and parent, only one can be on.</summary>
    public string Group { get; set; } = "";

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            Set(value);
            Guard.Run(Changed, value);
        }
    }

    public event Action<bool>? Changed;

    /// <summary>Switches it without raising <see cref="Changed"/>.</summary>
    public void Set(bool on)
    {
        _isOn = on;
        Mark?.SetActive(on);
        if (!on || Group == "" || Owner.Parent is not { } parent)
            return;
        foreach (var other in parent.GetAllBelow<Toggle>(includeInactive: true))
            if (other != this && other.Group == Group)
                other.IsOn = false;
    }

    public override bool Takes(PointerKind kind) => kind == PointerKind.Click || base.Takes(kind);

    protected internal override void OnCreated()
    {
        base.OnCreated();
        Mark?.SetActive(_isOn);
    }

    protected override void Use(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.Click)
            Switch();
    }

    internal override void Write(InputEvent happened)
    {
        if (happened is { Key: Key.Space or Key.Return, IsDown: true, IsRepeat: false })
            Switch();
    }

    // A toggle in a group is switched off only by another one.
    private void Switch()
    {
        if (!_isOn || Group == "")
            IsOn = !_isOn;
    }
}
