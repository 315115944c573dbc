/// <summary>Shows an effect where something was hit.</summary>
public class BulletHit : Component, IContactTarget
{
    public int effectID;

    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind != ContactKind.Begin || effectID == 0 || contact.Other.Owner.Tag is "Untagged" or "Wall")
            return;
        if (Partner.Factory<AdvEffectFactory>().Produce(effectID) is AdvEffect { go_fx: { } effect })
            effect.Position = Owner.Position;
    }
}
