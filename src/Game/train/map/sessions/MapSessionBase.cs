using Plume;

namespace R.MapEvent;

/// <summary>A view of the world map that the player has entered, stacked on the previous one.</summary>
public class MapSessionBase(MapSessionCA ca) : Product(ca)
{
    private readonly List<SceneObject> _childPins = [];

    public static MapSessionManager? mapSessionManager;

    /// <summary>The previous view in the stack.</summary>
    public MapSessionBase? parent;

    public Action<object?, Exception>? OnError;
    public Action<object?, object?, bool>? OnCancel;
    public Action<object?, object?>? OnEnd;

    /// <summary>Called when the player leaves the view, however that happens.</summary>
    internal Action? Left;

    /// <summary>The duration of the camera's move to the view, in frames.</summary>
    public int durationFrame;

    public new MapSessionCA ca => (MapSessionCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        durationFrame = ca.durationFrame;
    }

    public override object? OnApply(object? context, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError)
    {
        (OnEnd, OnCancel, OnError) = (onEnd, onCancel, onError);
        var sessions = (context as MapSessionManager ?? mapSessionManager)!;
        var last = sessions.currentSession;
        try
        {
            sessions.EnableFreeCameraInput(false);
            sessions.EnableSessionCameraInput(false, 0, 0, 0, 0);
            sessions.PushMapSession(this);
            sessions.Show();
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            // One that is in the stack already stays there.
            if (sessions.currentSession != last)
                sessions.Withdraw(this);
            if (onError is not null)
                onError(this, failure);
            else
                Log.Error(failure.Message + "\n" + failure.StackTrace);
        }
        return null;
    }

    /// <summary>Shows or hides a pin, or all with a negative index; false for an index beyond the last one.</summary>
    public bool SetNeddleVisible(int index, bool value)
    {
        if (index >= _childPins.Count)
            return false;
        for (var place = Math.Max(0, index); place < (index < 0 ? _childPins.Count : index + 1); place++)
            _childPins[place].SetActive(value && mapSessionManager!.CheckNeedleShow(ca.mapNeedleList[place].id.id));
        return true;
    }

    public void NeddlesLookAt(SceneObject target)
    {
        foreach (var pin in _childPins)
            if (Alive(pin) && pin.Active)
                MapSessionManager.Face(pin, target);
    }

    public void ClearChildNeddles()
    {
        foreach (var pin in _childPins)
            if (Alive(pin))
                pin.Destroy();
        _childPins.Clear();
    }

    /// <summary>Creates the view's pins when the camera has arrived.</summary>
    public void OnAfterMove()
    {
        if (World.Find(MapSessionManager.PinRoot) is not { } root || mapSessionManager is not { } sessions)
            return;
        foreach (var row in ca.mapNeedleList)
        {
            if (row.id.GetCA<MapNeedleCA>() is not { neddleName: not "", neddlePos: not "" } pin || root.Find(pin.neddleName) is not null)
                continue;
            if (sessions.CreateNeddle(pin) is not { } made)
                return;
            made.SetActive(pin.defaultVisible && sessions.CheckNeedleShow(pin.id));
            _childPins.Add(made);
        }
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        ReleaseRes();
        parent = null;
        ClearChildNeddles();
        var left = Left;
        Left = null;
        left?.Invoke();
    }

    public override void Destroy()
    {
        ReleaseRes();
        base.Destroy();
    }

    private void ReleaseRes() => (OnEnd, OnCancel, OnError) = (null, null, null);
}
