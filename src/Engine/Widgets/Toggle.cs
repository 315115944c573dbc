namespace Engine;

/// <summary>Is on or off, and shows its mark while it is on.</summary>
public sealed class Toggle : Control
{
    private bool isOn;

    /// <summary>What shows only while the toggle is on.</summary>
    public SceneObject? Mark { get; set; }

    /// <summary>Toggles of one group below the same parent: one of them is on.</summary>
    public string Group { get; set; } = "";

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            Set(value);
            Guard.Run(Changed, value);
        }
    }

    public event Action<bool>? Changed;

    /// <summary>Switches it without raising <see cref="Changed"/>.</summary>
    public void Set(bool on)
    {
        isOn = on;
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
        Mark?.SetActive(isOn);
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

    // One of a group goes off only when another one goes on.
    private void Switch()
    {
        if (!isOn || Group == "")
            IsOn = !isOn;
    }
}
