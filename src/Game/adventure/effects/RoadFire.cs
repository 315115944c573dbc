/// <summary>Burning ground. Foes that have burnt before suffer more.</summary>
public class RoadFire : Component, IContactTarget
{
    /// <summary>It hurts foes.</summary>
    public bool player;

    /// <summary>Seconds that it burns.</summary>
    public float timer;

    public float curTime;
    public float castTime;
    public bool isOver;

    /// <summary>It hurts now: about once a second.</summary>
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

    protected override void OnAfterFrame()
    {
        if (nextPer)
            (castTime, nextPer) = (1, false);
        castTime -= Clock.Delta;
        nextPer = castTime < 0;
    }
}
