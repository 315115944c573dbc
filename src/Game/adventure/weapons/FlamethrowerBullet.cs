/// <summary>Burns the foes that stand in it.</summary>
public class FlamethrowerBullet : BeamBullet, IContactTarget
{
    public int damage = 10;
    public float range = 5;

    public FlamethrowerBullet() => deltaTime = 0.2f;

    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind != ContactKind.Stay || !nextPer || contact.Other.Owner.Tag != "Enemy" || contact.Other.Owner.GetAbove<Enemy>() is not { } enemy)
            return;
        enemy.Hit(damage, enHitType.buff);
        enemy.buffPart?.Add(enBuffType.fire);
    }
}
