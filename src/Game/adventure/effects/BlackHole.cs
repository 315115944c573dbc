/// <summary>Pulls bullets and foes towards its centre.</summary>
public class BlackHole : Component, IContactTarget
{
    public float speed = 2;

    public void OnContact(ContactKind kind, Contact contact)
    {
        var other = contact.Other.Owner;
        if (kind == ContactKind.Stay && other.Tag is "bullet" or "Enemy")
            other.Position += (Owner.Position - other.Position).Normalized * (Clock.Delta * speed);
    }
}
