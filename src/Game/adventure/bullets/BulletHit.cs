/// <summary>Shows an effect where a foe was hit.</summary>
public class BulletHit : Component, IContactTarget
{
    public int effectID;

    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind != ContactKind.Begin || effectID == 0 || contact.Other.Owner.Tag != "Enemy")
            return;
        if (Partner.Factory<AdvEffectFactory>().Produce(effectID) is AdvEffect { go_fx: { } effect })
            effect.Position = Owner.Position;
    }
}
