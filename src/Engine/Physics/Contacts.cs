using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>Finds out in each step which colliders touch, and notifies both sides.</summary>
internal sealed class Contacts : IBroadPhaseFilter, INarrowPhaseFilter
{
    private readonly List<(ColliderShape A, ColliderShape B, Vector3? Point)> near = [];
    private readonly Dictionary<(long, long), Meeting> meetings = [];
    private readonly List<Meeting> inOrder = [];
    private int step;

    public bool IsEmpty => meetings.Count == 0;

    /// <summary>Whether two shapes may push each other; triggers don't, and are looked at after the step.</summary>
    public bool Filter(IDynamicTreeProxy a, IDynamicTreeProxy b)
    {
        var (first, second) = ((ColliderShape)a, (ColliderShape)b);
        if (Physics.AreApart(first.Collider.Owner.Layer, second.Collider.Owner.Layer))
            return false;
        if (!first.Collider.IsTrigger && !second.Collider.IsTrigger)
            return true;
        near.Add((first, second, null));
        return false;
    }

    public bool Filter(RigidBodyShape a, RigidBodyShape b, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float depth)
    {
        var (first, second, point) = ((ColliderShape)a, (ColliderShape)b, (Numerics.Vector3)((pointA + pointB) * 0.5f));
        // Shapes that don't touch yet are looked at after the step: they may have been stopped before.
        if (depth < 0)
            near.Add((first, second, point));
        else
            Meet(first, second, 0, point);
        return true;
    }

    /// <summary>Finds the contacts of the last step: triggers count anywhere on their way, others only at its end.</summary>
    public void Settle()
    {
        foreach (var (a, b, point) in near)
            if (point is not null && a.LiesAt(b))
                Meet(a, b, 0, point);
            else if (point is null && a.Met(b) is { } moment)
                Meet(a, b, moment, null);
        near.Clear();
        foreach (var meeting in inOrder)
            if (meeting.Step != step && meeting.IsRest)
                meeting.Step = step;
    }

    public void Tell()
    {
        foreach (var meeting in inOrder)
            if (meeting.Step == step)
                meeting.TellTouch();
            else
                meeting.TellEnd();
        for (var index = inOrder.Count - 1; index >= 0; index--)
            if (inOrder[index].Step != step)
            {
                meetings.Remove(inOrder[index].Key);
                inOrder.RemoveAt(index);
            }
        step++;
    }

    private void Meet(ColliderShape a, ColliderShape b, float moment, Vector3? point)
    {
        var (first, second) = a.Collider.Turn < b.Collider.Turn ? (a.Collider, b.Collider) : (b.Collider, a.Collider);
        if (!meetings.TryGetValue((first.Turn, second.Turn), out var meeting))
        {
            meeting = new(first, second, step, moment);
            meetings.Add((first.Turn, second.Turn), meeting);
            inOrder.Insert(~inOrder.BinarySearch(meeting), meeting);
        }
        meeting.Step = step;
        meeting.Point = point;
    }
}
