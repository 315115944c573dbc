/// <summary>Burning ground. It deals more damage to foes that have been set on fire before.</summary>
public class RoadFire : Component, IContactTarget
{
    /// <summary>Whether it hurts foes.</summary>
    public bool player;

    /// <summary>Duration in seconds.</summary>
    public float timer;

    public float curTime;
    public float castTime;
    public bool isOver;

    /// <summary>Whether contacts deal damage in this step: about once a second.</summary>
    public bool nextPer;

    public float damage;
    public float damage2;
    public Character? master;

    public void Recycle() => Owner.Destroy();

    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind != ContactKind.Stay || !nextPer || !player || contact.Other.Owner.Tag != "Enemy" || contact.Other.Owner.GetAbove<Enemy>() is not { } enemy)
            return;
        enemy.Hit(enemy.buffPart?.Check(enBuffType.fire) == true ? damage2 : damage, enHitType.buff);
    }

    protected override void OnStarted() => curTime = timer;

    protected override void OnFrame()
    {
        if (isOver)
            return;
        curTime -= Clock.Delta;
        if (curTime >= 0)
            return;
        isOver = true;
        Recycle();
    }

    // Contacts come in steps, of which a slow frame has several.
    protected override void OnFixedStep()
    {
        if (nextPer)
            (castTime, nextPer) = (1, false);
        castTime -= Clock.Delta;
        nextPer = castTime < 0;
    }
}
