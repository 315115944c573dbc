/// <summary>The player's figure in the arena. It is always in one of four modes: fighting, catching, fishing or digging.</summary>
public class AdvPlayer : Character
{
    public AdvPlayerProduct? advPlayer;
    public AdvPlayerCA? data;
    public Walker? agent;
    public Joystick? joy;
    public Adv.LevelManager? levelManager;
    public Body? rig;
    public SceneObject? target;

    /// <summary>The angle between the joystick's directions and the world's, in degrees.</summary>
    public float angle = -43;

    public float moveSpeedPlus;
    public bool isDeath;
    public AttackMode attackMode = new();
    public CaptureMode captureMode = new();
    public FishMode fishMode = new();
    public MineMode mineMode = new();
    public ModeBase? curMode;

    /// <summary>Where weapons, rod, pick and ball are held.</summary>
    public SceneObject? tran_weapon1;

    public SceneObject? tran_weapon2;

    /// <summary>How many bullets a shot has to the sides, ahead, to the back, and to left and right.</summary>
    public int sideCnt, midCnt = 1, backCnt, lrCnt;

    /// <summary>Shots in one attack.</summary>
    public int atkTime = 1;

    public int throughTime;
    public bool isBoom;
    public float criticald;
    public int reloadingTime = 1;
    public Renderer[] skinMesh = [];
    public Renderer[] mesh = [];

    /// <summary>The mine beside him.</summary>
    public MineEvent? curMine;

    public ResManager? resManager;

    public void Init(AdvPlayerCA ca)
    {
        skinMesh = skinnedMeshes = [.. Owner.GetAllBelow<Renderer>(includeInactive: true)];
        resManager = Partner.ManagerOrNone<ResManager>();
        levelManager = World.FindFirst<Adv.LevelManager>();
        data = ca;
        rig = Get<Body>();
        agent = Get<Walker>();
        ani = ani ?? Owner.GetBelow<Animator>();
        joy = World.Find("Joystick")?.Get<Joystick>();
        hpControl = Owner.Find("HPBar")?.Get<Adv.HpBarControl>();
        (hpMax, hp, speed) = (ca.hp, ca.hp, ca.speed);
        if (Alive(hpControl))
            hpControl.type = Adv.HpBarType.player;
        ShowHp();
        attackMode = new();
        captureMode = new();
        fishMode = new();
        mineMode = new();
        curMode = null;
        foreach (var mode in new ModeBase[] { attackMode, captureMode, fishMode, mineMode })
            mode.Init(this);
        ChangeMode(enModeType.attack);
        OEF.Instance.Add(this, OnUpdate);
    }

    public void ChangeMode(enModeType modeType)
    {
        if (curMode is not null)
        {
            if (curMode.ModeType == modeType || !curMode.CanLeave())
                return;
            curMode.Leave();
        }
        curMode = modeType switch
        {
            enModeType.attack => attackMode,
            enModeType.creature => captureMode,
            enModeType.fish => fishMode,
            enModeType.mine => mineMode,
            _ => curMode,
        };
        curMode?.Enter();
    }

    public void OnUpdate()
    {
        if (curMine is not null && (!Alive(curMine.view) || Vector3.Distance(curMine.view.Position, Owner.Position) > curMine.ca.range))
            SetMine(null);
        curMode?.FixedUpdate();
        curMode?.Update();
    }

    public void SetMine(MineEvent? mine)
    {
        curMine = mine;
        Adv.GameManager.Inst?.go_mine?.SetActive(mine is not null);
    }

    public override void Hit(float damage, enHitType hitType)
    {
        if (isDeath || attackMode.isInvincible || IsSafe)
            return;
        var skills = attackMode.skillPart;
        skills.CastSkillByID(59);
        var taken = MathF.Ceiling(Math.Max(damage - attackMode.defand, 0) * (1 - Math.Clamp(attackMode.defandPercent, 0, 1)));
        if (hp - taken <= 0)
            foreach (var saviour in (ReadOnlySpan<int>)[35, 49])
                if (skills.CheckSkillUseableByID(saviour))
                {
                    skills.CastSkillByID(saviour);
                    return;
                }
        hp = Math.Clamp(hp - taken, 0, HpCap);
        ShowHp();
        if (hp == 0)
            Dead();
        ShowHurt(taken);
    }

    public void Heal(float damage)
    {
        if (isDeath)
            return;
        hp = Math.Clamp(hp + damage, 0, hpMax);
        ShowHp();
    }

    public void ShowHp()
    {
        if (Alive(hpControl))
            hpControl.UpdateHpBar(hpMax, hp);
    }

    public override void SetColor(Color color)
    {
        Arena.Tint(skinMesh, color);
        Arena.Tint(mesh, color);
    }

    /// <summary>Replaces his set of animations.</summary>
    public void SetAni(string ani_path)
    {
        if (Alive(ani) && resManager?.GetRes<TextAsset>(ani_path) is { } moves)
            ani.Source = moves;
    }

    public int GetDamage() => 0;

    public void Recycle() => OEF.Instance.Remove(this);

    private void Dead()
    {
        if (isDeath)
            return;
        isDeath = true;
        attackMode.Stop();
        ani?.Play("death");
        Enabled = false;
        advPlayer?.Recycle();
        EndlessManager.Inst?.GameOver();
    }
}

/// <summary>A figure that the player can have.</summary>
public class AdvPlayerCA : AdvCharacterCA
{
    [Property("人物名称")] public string name = "";
    [Property("说明")] public string des = "";
}
