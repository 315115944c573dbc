public partial class UnitState
{
    // Caches the last result, since there are many calls for the same frame.
    private int _lastGetOffsetFrame;
    private long _lastX_SN;
    private long _lastY_SN;
    private Dictionary<int, PointSN> _rootPositions = null!;

    /// <summary>The height at a frame from the record's list.</summary>
    public long GetOffsetYSN(int frame)
    {
        var offsetSN = 0L;
        if (ca.isYChange)
            foreach (var row in ca.offsetYList)
            {
                if (row.startFrame > frame)
                    break;
                offsetSN = row.offsetY_SN;
            }
        return offsetSN;
    }

    /// <summary>The height at a frame from the animation.</summary>
    public long GetZeroYOffset(int frame)
    {
        CountOffsets(frame);
        return _lastY_SN;
    }

    /// <summary>The animation's offset along the lane at a frame, in the direction of the unit.</summary>
    public long GetZeroXOffset(int frame)
    {
        CountOffsets(frame);
        return _lastX_SN * (int)(_owner?.direction ?? Enum_Unit.Direction.right);
    }

    /// <summary>Stores the view's position at a frame.</summary>
    public void SetOffsetSN(int frame)
    {
        var place = _owner?.view?.GetCurrentPos() ?? Vector3.Zero;
        if (place != Vector3.Zero && !_rootPositions.ContainsKey(frame))
            _rootPositions.Add(frame, new PointSN(SafeMath.FloatToSafeNumber(place.x), SafeMath.FloatToSafeNumber(place.y), SafeMath.FloatToSafeNumber(place.z)));
    }

    public PointSN GetOffsetSN(int frame) => _rootPositions.GetValueOrDefault(frame);

    private void CountOffsets(int frame)
    {
        if (frame == _lastGetOffsetFrame)
            return;
        _lastGetOffsetFrame = frame;
        var keys = ca.keyFrameList;
        if (keys.Count == 0)
            return;
        for (var index = 0; index < keys.Count - 1; index++)
        {
            var (from, to) = (keys[index], keys[index + 1]);
            if (from.keyFrame > frame || frame >= to.keyFrame)
                continue;
            var (passed, frames) = (frame - from.keyFrame, to.keyFrame - from.keyFrame);
            _lastX_SN = from.x_SN + (to.x_SN - from.x_SN) / frames * passed;
            _lastY_SN = from.y_SN + (to.y_SN - from.y_SN) / frames * passed;
            return;
        }
        (_lastX_SN, _lastY_SN) = (keys[^1].x_SN, keys[^1].y_SN);
    }
}
