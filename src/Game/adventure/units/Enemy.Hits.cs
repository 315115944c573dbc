public partial class Enemy
{
    private const float KnockBack = 30, CorpseTime = 3;

    // The triggers of the skills that react to a hit, by hit type.
    private static readonly int[][] Answers = [[21, 29, 41], [20, 41], []];

    public override void Hit(float damage, enHitType hitType)
    {
        if (isDeath || IsSafe)
            return;
        if (damage < 0)
        {
            hp = Math.Clamp(hp - damage, 0, ca!.hp);
            ShowHp();
            return;
        }
        CastAnswers(damage, hitType);
        // One of these skills may have killed the foe.
        if (isDeath)
            return;
        if (!ca!.stoic)
        {
            ani?.PlayFromStart("hitted");
            hittedTime = (float)ca.idleTime;
            movePart?.Stop();
        }
        CameraShaker.Inst?.shake();
        hp = Math.Clamp(hp - damage, 0, HpCap);
        ShowHp();
        hitTime = (float)ca.hateTime;
        ChangeStatus(EnemyStatus.attack);
        statusPart?.CheckStatus();
        master?.group?.SetAttackMode();
        ShowHurt(damage);
        rigi?.AddImpulse(Owner.Forward * -KnockBack);
        if (hp == 0)
            Dead();
    }

    public virtual void Dead()
    {
        if (isDeath)
            return;
        isDeath = true;
        if (EndlessManager.Inst is { } run)
            run.cnt--;
        if (ca!.deathFx.id > 0 && Partner.Factory<AdvEffectFactory>().Produce(ca.deathFx.id) is AdvEffect { go_fx: { } effect })
            effect.Position = Owner.Position;
        buffPart?.Clear();
        // Or a bite that has begun would still land.
        weaponPart?.Recycle();
        movePart?.Stop();
        ani?.PlayFromStart("death");
        Enabled = false;
        if (Alive(collider))
            collider.Enabled = false;
        rigi?.Sleep();
        hpControl?.Owner.SetActive(false);
        // The hit flash of a disabled foe doesn't end by itself.
        Tweens.After(0.1f, Show, Owner);
        Tweens.After(CorpseTime, Reward, Owner);
    }

    public void Reward() => OnDeath?.Invoke();

    public void ShowHitEffect() { }

    public void CreateCoin() { }

    private void CastAnswers(float damage, enHitType hitType)
    {
        if (!Alive(c_player))
            return;
        var mode = c_player.attackMode;
        mode.OnHitEnemy(this, damage, hitType);
        foreach (var skill in Answers[(int)hitType])
            mode.skillPart.CastSkillByID(skill, this);
    }
}
