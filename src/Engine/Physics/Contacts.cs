using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;
using Numerics = System.Numerics;

namespace Engine;

/// <summary>Finds the colliders that touch in each step, and notifies both sides.</summary>
internal sealed class Contacts : IBroadPhaseFilter, INarrowPhaseFilter
{
    private readonly List<(ColliderShape A, ColliderShape B, Vector3? Point)> _candidates = [];
    private readonly Dictionary<(long, long), ContactPair> _pairs = [];
    private readonly List<ContactPair> _inOrder = [];
    private int _step;

    public bool IsEmpty => _pairs.Count == 0;

    /// <summary>Whether two shapes can collide. Without bodies, both stand still. Triggers don't push; they are tested after the step.</summary>
    public bool Filter(IDynamicTreeProxy a, IDynamicTreeProxy b)
    {
        var (first, second) = ((ColliderShape)a, (ColliderShape)b);
        if ((first.Collider.Body ?? second.Collider.Body) is null || Physics.AreApart(first.Collider.Owner.Layer, second.Collider.Owner.Layer))
            return false;
        if (!first.Collider.IsTrigger && !second.Collider.IsTrigger)
            return true;
        _candidates.Add((first, second, null));
        return false;
    }

    public bool Filter(RigidBodyShape a, RigidBodyShape b, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float depth)
    {
        var (first, second, point) = ((ColliderShape)a, (ColliderShape)b, (Numerics.Vector3)((pointA + pointB) * 0.5f));
        // Shapes that don't touch yet are tested after the step: another collision may have stopped them before.
        if (depth < 0)
            _candidates.Add((first, second, point));
        else
            AddContact(first, second, 0, point);
        return true;
    }

    /// <summary>Finds the contacts of the last step: for triggers anywhere on their path, for others only at its end.</summary>
    public void Settle()
    {
        foreach (var (a, b, point) in _candidates)
            if (point is not null && a.Touches(b))
                AddContact(a, b, 0, point);
            else if (point is null && a.TimeOfImpact(b) is { } moment)
                AddContact(a, b, moment, null);
        _candidates.Clear();
        foreach (var pair in _inOrder)
            if (pair.Step != _step && pair.IsStillTouching)
                pair.Step = _step;
    }

    public void Notify()
    {
        foreach (var pair in _inOrder)
            if (pair.Step == _step)
                pair.NotifyTouch();
            else
                pair.NotifyEnd();
        for (var index = _inOrder.Count - 1; index >= 0; index--)
            if (_inOrder[index].Step != _step)
            {
                _pairs.Remove(_inOrder[index].Key);
                _inOrder.RemoveAt(index);
            }
        _step++;
    }

    private void AddContact(ColliderShape a, ColliderShape b, float moment, Vector3? point)
    {
        var (first, second) = a.Collider.EnableOrder < b.Collider.EnableOrder ? (a.Collider, b.Collider) : (b.Collider, a.Collider);
        if (!_pairs.TryGetValue((first.EnableOrder, second.EnableOrder), out var pair))
        {
            pair = new(first, second, _step, moment);
            _pairs.Add((first.EnableOrder, second.EnableOrder), pair);
            _inOrder.Insert(~_inOrder.BinarySearch(pair), pair);
        }
        pair.Step = _step;
        pair.Point = point;
    }
}
