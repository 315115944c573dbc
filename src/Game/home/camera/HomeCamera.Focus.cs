namespace tarn.home;

public partial class HomeCamera
{
    private float _focusLimitLeftX, _focusLimitRightX, _focusLimitTopY, _focusLimitBottomY;

    /// <summary>Whether the camera is close to one piece of furniture.</summary>
    public bool focusMode;

    /// <summary>Whether the camera stays where it is for now.</summary>
    public bool isLockFocus;

    /// <summary>Starts or ends the focus on one piece. A limit of 0 stands for the camera's current position.</summary>
    public void SetFocusMode(bool isFocus, float limitLeftX, float limitRightX, float limitTopY, float limitBottomY)
    {
        (isLockFocus, focusMode) = (false, isFocus);
        var here = isFocus ? Place.LocalPosition : default;
        _focusLimitLeftX = Limit(limitLeftX, here.x);
        _focusLimitRightX = Limit(limitRightX, here.x);
        _focusLimitTopY = Limit(limitTopY, here.y);
        _focusLimitBottomY = Limit(limitBottomY, here.y);

        float Limit(float wanted, float own) => !isFocus ? 0 : wanted == 0 ? own : wanted;
    }

    public void LockFocus() => isLockFocus = true;

    public void EndLockFocus() => isLockFocus = false;

    /// <summary>No-op: callers still set a callback, but no camera movement runs it.</summary>
    public void SetHomeCamCallback(Action? callback) { }

    // Scales the movement by how close the camera has come.
    private void DragFocused(float x)
    {
        var y = (Input.Pointer.y - CurrentMouseY) * UnitsPerPixel;
        CurrentMouseY = Input.Pointer.y;
        var here = Place.LocalPosition;
        var scale = RecordPos.z == 0 ? 0 : MathF.Abs(RecordPos.z - here.z) / MathF.Abs(RecordPos.z);
        Place.LocalPosition = new(
            Clamp(here.x - x * scale, _focusLimitLeftX, _focusLimitRightX), Clamp(here.y - y * scale, _focusLimitBottomY, _focusLimitTopY), here.z);
        AdjustReflectionProbePos();
        _isMoving |= Math.Abs((double)y) > 0.01;
    }
}
