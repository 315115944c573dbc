using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>Finds the colliders that touch in each step, and notifies both sides.</summary>
internal sealed class Contacts : IBroadPhaseFilter, INarrowPhaseFilter
{
    private readonly List<(ColliderShape A, ColliderShape B, Vector3? Point)> _near = [];
    private readonly Dictionary<(long, long), Meeting> _meetings = [];
    private readonly List<Meeting> _inOrder = [];
    private int _step;

    public bool IsEmpty => _meetings.Count == 0;

    /// <summary>Whether two shapes can collide. Triggers don't push; they are tested after the step.</summary>
    public bool Filter(IDynamicTreeProxy a, IDynamicTreeProxy b)
    {
        var (first, second) = ((ColliderShape)a, (ColliderShape)b);
        if (Physics.AreApart(first.Collider.Owner.Layer, second.Collider.Owner.Layer))
            return false;
        if (!first.Collider.IsTrigger && !second.Collider.IsTrigger)
            return true;
        _near.Add((first, second, null));
        return false;
    }

    public bool Filter(RigidBodyShape a, RigidBodyShape b, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float depth)
    {
        var (first, second, point) = ((ColliderShape)a, (ColliderShape)b, (Numerics.Vector3)((pointA + pointB) * 0.5f));
        // Shapes that don't touch yet are tested after the step: another collision may have stopped them before.
        if (depth < 0)
            _near.Add((first, second, point));
        else
            Meet(first, second, 0, point);
        return true;
    }

    /// <summary>Finds the contacts of the last step: for triggers anywhere on their path, for others only at its end.</summary>
    public void Settle()
    {
        foreach (var (a, b, point) in _near)
            if (point is not null && a.LiesAt(b))
                Meet(a, b, 0, point);
            else if (point is null && a.Met(b) is { } moment)
                Meet(a, b, moment, null);
        _near.Clear();
        foreach (var meeting in _inOrder)
            if (meeting.Step != _step && meeting.IsRest)
                meeting.Step = _step;
    }

    public void Tell()
    {
        foreach (var meeting in _inOrder)
            if (meeting.Step == _step)
                meeting.TellTouch();
            else
                meeting.TellEnd();
        for (var index = _inOrder.Count - 1; index >= 0; index--)
            if (_inOrder[index].Step != _step)
            {
                _meetings.Remove(_inOrder[index].Key);
                _inOrder.RemoveAt(index);
            }
        _step++;
    }

    private void Meet(ColliderShape a, ColliderShape b, float moment, Vector3? point)
    {
        var (first, second) = a.Collider.Turn < b.Collider.Turn ? (a.Collider, b.Collider) : (b.Collider, a.Collider);
        if (!_meetings.TryGetValue((first.Turn, second.Turn), out var meeting))
        {
            meeting = new(first, second, _step, moment);
            _meetings.Add((first.Turn, second.Turn), meeting);
            _inOrder.Insert(~_inOrder.BinarySearch(meeting), meeting);
        }
        meeting.Step = _step;
        meeting.Point = point;
    }
}
