/// <summary>Catches every creature that it touches.</summary>
public class CreatureNet : Component, IContactTarget
{
    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind == ContactKind.Begin)
            contact.Other.Owner.GetAbove<Creature>()?.Caught();
    }
}
