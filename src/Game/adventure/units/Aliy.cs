/// <summary>A friend who attacks the foe that the player fights.</summary>
public class Aliy : Character
{
    private const float KnockBack = 30;
    private const float SparkTime = 0.15f;

    public AliyData data = new();
    public Walker? agent;
    public SceneObject? player;
    public AdvPlayer? c_player;
    public float timer;
    public Renderer[] skinMesh = [];
    public Renderer[] mesh = [];
    public Body? rigi;
    public bool isDeath;
    public Collider? collider;
    public Adv.BuffPart? buffPart;

    public virtual void Attack()
    {
        timer = 0;
        ani?.PlayFromStart("atk");
    }

    public virtual void Move()
    {
        if (c_player?.attackMode.enemy is not { isDeath: false } enemy || !Alive(enemy) || !Alive(agent))
            return;
        Arena.Face(Owner, enemy.Owner.Position);
        agent.Destination = enemy.Owner.Position;
        if (agent.RemainingDistance <= data.stopDistance)
        {
            Wait();
            return;
        }
        agent.IsStopped = false;
        ani?.Play("move");
    }

    public virtual void Wait()
    {
        (agent!.IsStopped, agent.Velocity) = (true, Vector3.Zero);
        if (timer <= data.cd)
            timer += Clock.Delta;
        else
            Attack();
    }

    public override void Hit(float damage, enHitType hitType)
    {
        if (isDeath || IsSafe)
            return;
        ani?.PlayFromStart("hitted");
        CameraShaker.Inst?.shake();
        hp = Math.Clamp(hp - damage, 0, HpCap);
        ShowHp();
        if (hp == 0)
            Dead();
        ShowHurt(damage);
        rigi?.AddImpulse(Owner.Forward * -KnockBack);
        if (Partner.ManagerOrNone<ResManager>()?.GetRes<Template>("Adv/hitted")?.Instantiate() is not { } spark)
            return;
        spark.Position = Owner.Position;
        Tweens.After(SparkTime, spark.Destroy, spark);
    }

    public override void SetColor(Color color) => Arena.Tint(skinMesh, color);

    protected override void OnStarted()
    {
        ani = Owner.GetBelow<Animator>();
        agent = Get<Walker>();
        rigi = Get<Body>();
        collider = Owner.GetBelow<Collider>();
        skinMesh = skinnedMeshes = [.. Owner.GetAllBelow<Renderer>()];
        hp = hpMax = data.hpMax;
        (player, c_player) = (Adv.GameManager.Inst?.player, Adv.GameManager.Inst?.c_player);
        if (Alive(agent))
            agent.Speed = data.speed;
        hpControl = Owner.Find("血條系統")?.Get<Adv.HpBarControl>();
        ShowHp();
        buffPart = new(this);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isDeath || OEF.Instance.isSysPause)
            return;
        buffPart?.Update();
        Move();
    }

    private void ShowHp()
    {
        if (Alive(hpControl))
            hpControl.UpdateHpBar(data.hpMax, hp);
    }

    private void Dead()
    {
        isDeath = true;
        ani?.PlayFromStart("death");
        Enabled = false;
        if (Alive(collider))
            collider.Enabled = false;
        rigi?.Sleep();
        Tweens.After(1, Owner.Destroy, Owner);
    }
}
