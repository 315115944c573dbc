/// <summary>A foe: it waits at its post, fights the player when he comes near, and goes back.</summary>
public partial class Enemy : Character
{
    private const float AtPost = 3;

    private bool _isDeath;
    private bool _wasWalking;

    public AdvUnit? master;
    public AdvUnitCA? ca;
    public SceneObject? player;
    public AdvPlayer? c_player;
    public float timer;
    public Renderer[] skinMesh = [];
    public Renderer[] mesh = [];
    public Body? rigi;
    public Collider? collider;
    public Adv.BuffPart? buffPart;

    /// <summary>Remaining seconds of stun.</summary>
    public float hittedTime;

    public StatusPart? statusPart;
    public Action? OnDeath;
    public double atkRange, chaseRange, randomDelayTime, randomMove, randomMoveMinRot, randomMoveMaxRot;
    public WeaponPart? weaponPart;
    public Adv.MovePart? movePart;
    public EnemyWeaponCA? weaponCA;
    public List<PartBase> parts = [];
    public EnemyStatus enemyStatus = EnemyStatus.idle;

    /// <summary>Its post.</summary>
    public Vector3 startPos;

    /// <summary>Remaining seconds of aggro.</summary>
    public float hitTime;

    public SceneObject? tran_shoot;
    public float size = 1;
    public bool isPause;

    public bool isDeath { get => _isDeath; set => _isDeath = value; }

    public void Init(AdvUnitCA record)
    {
        ca = record;
        ani = Owner.GetBelow<Animator>(includeInactive: true);
        skinMesh = skinnedMeshes = [.. Owner.GetAllBelow<Renderer>(includeInactive: true)];
        (isDeath, rigi, collider) = (false, Get<Body>(), Owner.GetBelow<Collider>(includeInactive: true));
        hp = ca.hp;
        hpMax = ca.hp;
        hittedTime = 0;
        enemyStatus = EnemyStatus.idle;
        (player, c_player) = (Adv.GameManager.Inst?.player, Adv.GameManager.Inst?.c_player);
        size = KX.Basic.Random.Range((float)ca.sizeMin, (float)ca.sizeMax);
        Owner.LocalScale *= size;
        InitBar();
        tran_shoot = Owner.Find("shoot");
        InitPart();
        startPos = Owner.Position;
        if (Alive(ani))
        {
            ani.Speed = 1;
            // One from the pool would still lie there as it fell.
            ani.Rewind();
        }
        RemoveMaterial();
    }

    public void InitPart()
    {
        buffPart?.Recycle();
        parts = [];
        AddPart(movePart = new(this));
        AddPart(weaponPart = new(this));
        AddPart(statusPart = new(this));
        AddPart(buffPart = new(this));
    }

    public void AddPart(PartBase part) => parts.Add(part);

    public void RecycleAllPart()
    {
        foreach (var part in parts)
            part.Recycle();
    }

    public void Recycle() => weaponPart?.Recycle();

    public void Show() => SetColor(norColor);

    public void OnUpdate()
    {
        if (isDeath)
            return;
        buffPart!.Update();
        if (isDeath || !Alive(player))
            return;
        if (enemyStatus == EnemyStatus.back)
            GoBack();
        else if (enemyStatus == EnemyStatus.idle)
            WaitForPlayer(Vector3.Distance(player.Position, Owner.Position));
        else if (enemyStatus == EnemyStatus.attack)
            Fight(Vector3.Distance(player.Position, Owner.Position));
        movePart!.Update();
    }

    public void ChangeStatus(EnemyStatus status)
    {
        if (status == enemyStatus || isDeath)
            return;
        LeaveStatus(enemyStatus);
        enemyStatus = status;
        EnterStatus(status);
        hitTime = (float)ca!.hateTime;
    }

    public void LeaveStatus(EnemyStatus status)
    {
        if (status == EnemyStatus.attack)
            weaponPart?.Reset();
    }

    public void EnterStatus(EnemyStatus status) { }

    public virtual void Attack()
    {
        if (unCtrlable)
            return;
        timer = 0;
        ani?.PlayFromStart("atk");
        weaponPart?.Attack();
    }

    public void OnStop() => movePart?.Stop();

    /// <summary>Turns by the given angle in degrees; -1 faces the player.</summary>
    public void LookAt(float angle)
    {
        if (angle != -1)
            Owner.LocalEulerAngles += new Vector3(0, angle, 0);
        else if (Alive(player))
            Arena.Face(Owner, player.Position);
    }

    public override float OwnSpeed => (float)(statusPart?.curSta?.moveSpeed ?? 0);

    public override void SetSpeed(float newSpeed)
    {
        if (movePart?.agent is { } agent)
            agent.Speed = newSpeed;
    }

    public override void ResetSpeed()
    {
        if (statusPart?.curSta is { } phase)
            SetSpeed((float)phase.moveSpeed);
    }

    public override void SetColor(Color color)
    {
        Arena.Tint(skinMesh, color);
        Arena.Tint(mesh, color);
    }

    // The walker doesn't stop by itself during a pause. Afterwards only those go on that were walking before.
    protected override void OnFrame()
    {
        base.OnFrame();
        if (isPause == OEF.Instance.isSysPause || movePart is null)
            return;
        isPause = !isPause;
        if (isPause)
        {
            _wasWalking = movePart.isMove;
            movePart.Stop();
        }
        else if (_wasWalking)
            movePart.Resume();
    }

    private void InitBar()
    {
        if (!Alive(hpControl) && Arena.TryShow("Adv/UI/HPBar", master!, Owner) is { } bar)
        {
            bar.LocalPosition = new(0, size * (float)ca!.height, 0);
            hpControl = bar.Get<Adv.HpBarControl>();
        }
        var isBoss = ca!.unitType == nameof(enAdvEnemyType.Boss);
        if (isBoss)
            EndlessManager.Inst?.SetBossName(ca.name);
        if (!Alive(hpControl))
            return;
        hpControl.type = isBoss ? Adv.HpBarType.boss : Adv.HpBarType.enemy;
        ShowHp();
    }

    private void ShowHp()
    {
        if (Alive(hpControl))
            hpControl.UpdateHpBar(ca!.hp, hp);
    }

    private void GoBack()
    {
        Hit(-1, enHitType.buff);
        if (startPos != Vector3.Zero)
        {
            movePart!.Move(startPos, true);
            if (Vector3.Distance(Owner.Position, startPos) > AtPost)
                return;
        }
        ChangeStatus(EnemyStatus.idle);
    }

    private void WaitForPlayer(float distance)
    {
        // Who is hidden isn't noticed either, or a cloak would help only against foes that fight already.
        if (ca!.viewRange <= distance || c_player is { attackMode.isSelectable: false })
            return;
        if (distance < atkRange)
            Alert();
        else
            movePart!.Move(player!.Position + (player.Position - Owner.Position).Normalized * (float)atkRange, false);
    }

    private void Fight(float distance)
    {
        if (hitTime > 0)
            hitTime -= Clock.Delta;
        var canMove = weaponPart!.CanMove();
        var leash = master?.group?.ca.atkRange ?? double.PositiveInfinity;
        if (hitTime <= 0 && canMove && distance > atkRange && Vector3.Distance(Owner.Position, startPos) > leash)
        {
            ChangeStatus(EnemyStatus.back);
            return;
        }
        if (hittedTime > 0)
        {
            hittedTime -= Clock.Delta;
            return;
        }
        if (unCtrlable)
            return;
        if (canMove && distance > atkRange)
            movePart!.Move(c_player!);
        else
            weaponPart.Update();
    }

    private void Alert()
    {
        ChangeStatus(EnemyStatus.attack);
        // Its way leads past the player, so that one that shoots comes nearer until it does. One that bites would run into the player.
        if (weaponPart!.weapon is EnemyMeetleWeapon)
            movePart!.Move(c_player!);
        master?.group?.SetAttackMode();
    }
}
