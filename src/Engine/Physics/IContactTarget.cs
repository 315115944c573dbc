namespace Engine;

/// <summary>A component that hears when colliders meet those of its object, or of the body on its object.</summary>
public interface IContactTarget
{
    void OnContact(ContactKind kind, Contact contact);
}
