namespace Adv;

/// <summary>Saves the player from one deadly hit, and from all others for a moment.</summary>
public class GuardianSkill : AdvSkillBase, IResGCKey
{
    private const string Glow = "Adv/Effect/Prefabs/material/Custom_fx_wudi";

    private SkillTimer _timer;

    public float time = 2;
    public float heal = 0.15f;

    public override int skillid => 35;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (time, heal) = ((float)data.value1, (float)data.value2);
    }

    public override void Cast()
    {
        if (!useAble)
            return;
        base.Cast();
        ShowFX(resId, 0);
        go_fx!.SetParent(master.Owner);
        useAble = false;
        Mode.Guards.Set(this, true);
        if (master.resManager?.GetRes<Material>(Glow, this) is { } glow)
            master.AddMaterial(glow);
        master.Heal(master.hpMax * heal);
    }

    public override void Cancel()
    {
        base.Cancel();
        UseUp();
        CloseFX();
        master.RemoveMaterial();
        master.resManager?.UnloadRes(Glow, false, this);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        heal += (float)ca.level1;
    }

    public override void Update()
    {
        if (!useAble && isActive && _timer.Passes(time))
            Cancel();
    }
}
