/// <summary>Catches every creature that it touches.</summary>
public class CreatureNet : Component, IContactTarget
{
    /// <summary>Lifetime in seconds.</summary>
    public float stay { get; set; } = 1;

    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind == ContactKind.Begin)
            contact.Other.Owner.GetAbove<Creature>()?.Caught();
    }

    protected override void OnStarted() => Tweens.After(stay, Owner.Destroy, Owner);
}
