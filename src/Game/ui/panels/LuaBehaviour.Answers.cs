namespace Plume;

// The answers for callers that wait for the player's decision. Each gets one, whatever becomes of the panel.
public partial class LuaBehaviour
{
    private sealed record Caller(Action? Confirm, Action? Cancel);

    private bool _isAwaited;

    /// <summary>The caller of the panel that has just closed: scripts answer right after closing.</summary>
    private Caller? _left;

    /// <summary>Cancels earlier callers, whose panel was reused before it had answered.</summary>
    private Action? _overtaken;

    public void Confirm() => Answer(TakeCaller().Confirm);

    public void Cancel() => Answer(TakeCaller().Cancel);

    /// <summary>Takes the callbacks of the panel's next caller.</summary>
    internal void Serve(Action? confirm, Action? cancel)
    {
        if (_isAwaited && callbackCancel != cancel)
            _overtaken += callbackCancel;
        (callbackConfirm, callbackCancel) = (confirm, cancel);
        _isAwaited = confirm is not null || cancel is not null;
    }

    // Without an answer until the next frame, something else has closed the panel.
    private void LeaveCaller()
    {
        if (!_isAwaited && _overtaken is null)
            return;
        var caller = new Caller(callbackConfirm, callbackCancel);
        (_left, _isAwaited) = (caller, false);
        MainThread.Post(() =>
        {
            if (_left != caller)
                return;
            _left = null;
            // The player may still go back to it.
            if (!isGoBack)
                Answer(caller.Cancel);
        });
    }

    private Caller TakeCaller()
    {
        var caller = _left ?? new(callbackConfirm, callbackCancel);
        _isAwaited &= _left is not null;
        _left = null;
        return caller;
    }

    private void Answer(Action? callback)
    {
        var overtaken = _overtaken;
        _overtaken = null;
        callback?.Invoke();
        overtaken?.Invoke();
    }
}
