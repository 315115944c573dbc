/// <summary>Calls its actions when its object touches others.</summary>
public class CollisionHandler : Component, IContactTarget
{
    public Action<Contact>? beginAction, endAction, stayAction;
    public object? data;

    public void OnContact(ContactKind kind, Contact contact) =>
        (kind switch { ContactKind.Begin => beginAction, ContactKind.End => endAction, _ => stayAction })?.Invoke(contact);
}
