/// <summary>The player fires at the nearest foe whenever he stands.</summary>
public partial class AttackMode : ModeBase
{
    private const int Pistol = 70900001;

    public SceneObject? go_light;

    /// <summary>The muzzle.</summary>
    public SceneObject? firePoint;

    public float timer;
    public float reloadingTimer;

    /// <summary>Shots that are left of this attack.</summary>
    public int atkTime;

    public Adv.SkillPart skillPart = null!;
    public Adv.BuffPart buffPart = null!;
    public Weapon? weapon;
    public Enemy? enemy;
    public SceneObject? go_weapon;
    public string ani_path = "Adv/weapon/trainer_ani";

    private float Interval => weapon!.GetDelateTime() - cdDown;

    public override void Init(AdvPlayer player)
    {
        base.Init(player);
        firePoint = player.Owner.Find("tran_shotpoint");
        go_light = firePoint?.Find("tran_shotlight");
        (skillPart, buffPart) = (new(player), new(player));
        player.attackMode = this;
        ChangeWeaon(Partner.Factory<AdvWeaponFactory>().Produce(Pistol) as ElePistol);
        if (PlayerDataManager.Inst?.data is not { } run)
            return;
        foreach (var card in run.learnedSkill.ToArray())
            skillPart.AddSkill(card);
        run.Forget(skillPart.removeSkill);
    }

    public override void Enter()
    {
        TakeWeapon();
        Adv.GameManager.Inst?.SetUIMode(enModeType.attack);
    }

    public override void Leave()
    {
        go_weapon?.SetActive(false);
        master.hpControl?.Owner.SetActive(false);
        Stop();
    }

    public override void FixedUpdate() => skillPart.Update();

    public override void Update()
    {
        buffPart.Update();
        if (IsSteered)
        {
            Halt(false);
            Stop();
            Move(master.joy!.Horizontal, master.joy.Vertical);
            return;
        }
        Halt(true);
        var place = master.Owner.Position;
        enemy = Adv.GameManager.Inst?.GetCloseEnemy(place, null, Adv.GameManager.Sight);
        if (enemy is not null && weapon is not null && Vector3.Distance(place, enemy.Owner.Position) <= weapon.ca.atkRange)
            Attack();
        else
        {
            Stop();
            Idle();
        }
    }

    /// <summary>Equips another weapon, or none.</summary>
    public void ChangeWeaon(Weapon? newWeapon)
    {
        weapon?.Stop();
        // At once, because the end of one tool brings the lantern back and the next one takes it away.
        go_weapon?.DestroyNow();
        (go_weapon, weapon, reloadingTimer) = (null, newWeapon, 0);
        if (newWeapon is null)
            return;
        newWeapon.curBullet = newWeapon.bulletMax;
        newWeapon.Init(master);
        if (newWeapon.GetWeaponPath() is { Length: > 0 } && newWeapon.GetWeaponAni() is { Length: > 0 } moves)
            ani_path = moves;
        // One that is chosen while he fishes or digs waits until he fights again.
        if (master.curMode == this)
            TakeWeapon();
    }

    public void LearnSkill(int id) => skillPart.AddSkill(id);

    /// <summary>Triggers the skills that react to hits by the player.</summary>
    public void OnHitEnemy(Enemy target, float damage, enHitType isRemote)
    {
        if (isRemote == enHitType.remote)
            skillPart.CastSkillByID(13);
        else
        {
            skillPart.CastSkillByID(15);
            skillPart.CastSkillByID(16, target);
            skillPart.CastSkillByID(47, target);
        }
        skillPart.CastSkillByID(42, target);
        skillPart.CastSkillByID(44, target);
    }

    public void Attack()
    {
        if (timer < Interval)
        {
            timer += Clock.Delta;
            // A player who has just stopped would walk on the spot until the shot.
            if (isMoving)
                Rest();
            return;
        }
        (timer, atkTime) = (0, master.atkTime);
        Arena.Face(master.Owner, enemy!.Owner.Position);
        if (--weapon!.curBullet <= 0)
            weapon.curBullet = weapon.bulletMax;
        AttackLogic();
        go_light?.SetActive(true);
        Tweens.After(0.3f, CloseLight, master);
    }

    public void AttackLogic()
    {
        // The later shots of an attack come with a delay, and the player may have put the weapon away by then.
        if (weapon is null || master.isDeath || master.curMode != this)
            return;
        master.ani?.PlayFromStart("idlefire");
        weapon.Attack();
        if (--atkTime > 0)
            Tweens.After(Math.Max(0, weapon.GetDelateTime() - cdDown / master.atkTime), AttackLogic, master);
    }

    public void CloseLight() => go_light?.SetActive(false);

    public void Idle() => Rest();

    public void Move(float horizontal, float vertical) => Walk(horizontal, vertical);

    public void Stop() => weapon?.Stop();

    public void Recycle() { }

    private void TakeWeapon()
    {
        if (ani_path != "")
            master.SetAni(ani_path);
        if (weapon?.GetWeaponPath() is { Length: > 0 } path)
            go_weapon = Take(go_weapon, path, new(0, 90, 180));
    }
}
