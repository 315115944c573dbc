using System.Text.Json;

namespace Plume;

/// <summary>Shows a tooltip when the pointer rests on a control.</summary>
public class ControlTip : Component, IPointerTarget
{
    private static UIManager? UI => Partner.ManagerOrNone<UIManager>();

    private const string Panel = "UI/Common/Tooltip";
    private const double Wait = 0.4;

    /// <summary>A record of the text factory.</summary>
    public int _txtId;

    /// <summary>What it says in place of the record.</summary>
    public string? Words;

    private double _enteredAt = double.PositiveInfinity;
    private bool _isShown;

    // The pointer also finds a fight's buttons before they have come, and while the crew cheer.
    private bool IsFadedOut => CanvasGroup.HasFadedOut(Owner);

    protected override void OnCreated()
    {
        if (Owner.Get<ButtonExtension>() is { } button)
            button.Clicked += Hide;
    }

    bool IPointerTarget.Takes(PointerKind kind) => kind is PointerKind.Enter or PointerKind.Exit;

    void IPointerTarget.OnPointer(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.Enter)
            _enteredAt = Clock.RealNow;
        else
            Hide();
    }

    protected override void OnFrame()
    {
        if (_isShown && IsFadedOut)
            Hide();
        else if (!_isShown && Clock.RealNow - _enteredAt >= Wait && !IsFadedOut)
            Show();
    }

    protected override void OnDisabled() => Hide();

    private void Show()
    {
        if (Owner.Rect is not { } rect || Owner.GetAbove<Canvas>()?.Root.Owner is not { Rect: { } room } canvas)
            return;
        _isShown = true;
        var (low, high) = (canvas.ToLocalPoint(Owner.ToWorldPoint(new(rect.Local.x, rect.Local.y, 0))), canvas.ToLocalPoint(Owner.ToWorldPoint(new(rect.Local.Right, rect.Local.Top, 0))));
        UI?.OpenSpecialUI(Panel, JsonSerializer.Serialize(new
        {
            text = _txtId,
            words = Words,
            middle = (low.x + high.x) / 2 - room.Local.x,
            lower = room.Local.Top - low.y,
            upper = room.Local.Top - high.y,
        }));
    }

    private void Hide()
    {
        _enteredAt = double.PositiveInfinity;
        if (_isShown)
            UI?.GetPanel(Panel)?.SetActive(false);
        _isShown = false;
    }
}
