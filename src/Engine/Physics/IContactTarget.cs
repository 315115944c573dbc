namespace Engine;

/// <summary>A component that is notified when colliders meet those of its object, or of the body on its object.</summary>
public interface IContactTarget
{
    void OnContact(ContactKind kind, Contact contact);
}
