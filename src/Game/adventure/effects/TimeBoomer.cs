/// <summary>A bomb that explodes when its fuse has burnt down.</summary>
public class TimeBoomer : Component
{
    public AdvEffect? effect;
    public float damage;

    /// <summary>Whether it hurts the player instead of foes.</summary>
    public bool player;

    /// <summary>The fuse, in seconds.</summary>
    public float timer;

    public float curTime;
    public bool isOver;
    public float distance = 5;

    /// <summary>Lights the fuse; also restarts a pooled bomb that has exploded before.</summary>
    public void Arm() => (isOver, curTime) = (false, timer);

    public void Boom()
    {
        if (Adv.GameManager.Inst is not { } arena)
            return;
        if (player)
        {
            if (arena.c_player is { } target && IsNear(target))
                Hit(target);
        }
        else
            foreach (var enemy in arena.Living())
                if (IsNear(enemy))
                    Hit(enemy);
        if (effect?.ca.resPath.id is > 0 and var blast && Partner.Factory<AdvEffectFactory>().Produce(blast) is AdvEffect { go_fx: { } shown })
            shown.Position = Owner.Position;
        Recycle();
    }

    public void Hit(Enemy enemy) => enemy.Hit(damage, enHitType.remote);

    public void Hit(AdvPlayer target) => target.Hit(damage, enHitType.remote);

    public void Recycle() => effect?.Recycle();

    protected override void OnStarted() => Arm();

    protected override void OnFrame()
    {
        if (isOver)
            return;
        curTime -= Clock.Delta;
        if (curTime >= 0)
            return;
        isOver = true;
        Boom();
    }

    private bool IsNear(Character target) => Vector3.Distance(Owner.Position, target.Owner.Position) < distance;
}
