namespace Engine;

/// <summary>A collision of two colliders, from the point of view of one. The object is the same from the first to the last callback.</summary>
public sealed class Contact
{
    private readonly Body? _body;

    internal Contact(Collider own, Collider other) => (Own, Other, _body) = (own, other, own.Body);

    public Collider Own { get; }

    public Collider Other { get; }

    /// <summary>Where they touch, or none when one of them is a trigger.</summary>
    public Vector3? Point { get; internal set; }

    internal void Notify(ContactKind kind)
    {
        Notify(Own.Owner, kind);
        if (_body is not null && _body.Owner != Own.Owner)
            Notify(_body.Owner, kind);
    }

    private void Notify(SceneObject listener, ContactKind kind)
    {
        // By index: a target may add or remove components. One that was hidden during a contact has to know that it is over.
        for (var index = 0; index < listener.Components.Count; index++)
            if (listener.Components[index] is IContactTarget target && (kind == ContactKind.End || listener.Components[index].IsActiveAndEnabled))
                Guard.Run(static call => call.target.OnContact(call.kind, call.contact), (target, kind, contact: this));
    }
}
