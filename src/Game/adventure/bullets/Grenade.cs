/// <summary>Flies in an arc and explodes on the ground.</summary>
public class Grenade : Component
{
    private const int Blast = 71800007;
    private const float Reach = 3, GroundHeight = 1, Fall = 9.8f;

    public float damage;

    /// <summary>The player's grenades hurt foes, all others the player.</summary>
    public bool player;

    public float distance = 5;

    /// <summary>The part that spins.</summary>
    public SceneObject? tran_child;

    public Action? OnHit;
    public Action? OnDestory;
    public bool isOver;

    /// <summary>The current upward speed, as a multiple of the forward speed.</summary>
    public float gravi;

    public float speed;
    public Vector3 rot = new(120, 0, 0);

    public void Boom()
    {
        if (Adv.GameManager.Inst is not { } arena)
            return;
        if (player)
        {
            foreach (var enemy in arena.Living())
                if (IsNear(enemy))
                    Hit(enemy);
        }
        else if (arena.c_player is { } target && IsNear(target))
            Hit(target);
        if (Partner.Factory<AdvEffectFactory>().Produce(Blast) is AdvEffect { go_fx: { } blast })
            blast.Position = Owner.Position;
        Recycle();
    }

    public void Recycle() => OnDestory?.Invoke();

    public void Hit(Enemy enemy) => enemy.Hit(damage, enHitType.remote);

    public void Hit(AdvPlayer target) => target.Hit(damage, enHitType.remote);

    protected override void OnStarted()
    {
        tran_child = Owner.Child(0);
        if (tran_child is not null)
            tran_child.LocalEulerAngles = new(133, 0, 0);
    }

    protected override void OnFrame()
    {
        if (isOver)
            return;
        if (Owner.Position.y < GroundHeight)
        {
            isOver = true;
            Boom();
        }
        if (tran_child is not null)
            tran_child.LocalEulerAngles -= rot * Clock.Delta;
        gravi -= Fall * Clock.Delta;
        Owner.Position += (Owner.Forward + Owner.Up * gravi) * (speed * Clock.Delta);
    }

    private bool IsNear(Character target) => Vector3.Distance(Owner.Position, target.Owner.Position) < Reach;
}
