namespace Adv;

/// <summary>A shield that reflects bullets, switched on and off at intervals.</summary>
public class ReflectShieldSkill : AdvSkillBase
{
    private SkillTimer _timer;
    private float _wait;
    private RefShield? _shield;

    public float time = 6;
    public float hpPercent = 0.3f;
    public float still;

    // It can't be used between two shields, but isn't used up.
    public override bool IsSpent => false;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        time = (float)data.value1;
        hpPercent = (float)data.value2;
        still = (float)data.value3;
    }

    public override void Cast()
    {
        base.Cast();
        useAble = true;
        ShowFX(resId, 0);
        _shield = go_fx!.GetOrAdd<RefShield>();
        _shield.Hp = hpPercent * master.hpMax;
        go_fx.SetParent(master.Owner);
    }

    public override void Cancel()
    {
        base.Cancel();
        CloseFX();
        useAble = false;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        hpPercent += (float)ca.level1;
        if (!useAble || !Alive(_shield))
            return;
        _shield.Hp = hpPercent * master.hpMax;
        _shield.Owner.SetActive(true);
    }

    public override void Update()
    {
        if (!_timer.Passes(_wait))
            return;
        _wait = useAble ? time : still;
        if (useAble)
            Cancel();
        else
            Cast();
    }
}
