public partial class Unit
{
    private bool _isAddBlockEffect;

    /// <summary>
    /// Applies a hit, or a heal when the amount is negative. Returns -1 when the hit was larger than the remaining hit points, 1 when the
    /// heal was larger than the missing ones; the difference is the overflow.
    /// </summary>
    public int HandleDamage(
        string damageType, long damageSN, bool isSkill, bool isCrit, bool isBlock, BuffDamage buff, out long overflowValueSN, out bool isImmune, out bool isEvade, bool showDamage)
    {
        overflowValueSN = 0;
        isImmune = isEvade = false;
        var hit = new DamageHit(damageType, damageSN, isSkill, isCrit, buff, showDamage) { LeftSN = damageSN, ShowsImmune = true };
        if (hit.IsDamage)
        {
            if (isEvade = Holds("Evasion"))
                return 0;
            _isAddBlockEffect |= isBlock;
            Defend(ref hit);
        }
        var result = ChangeHp(ref hit, ref overflowValueSN);
        ShowDamage(hit);
        if (hit.LeftSN < 0)
            ReactToHeal(hit);
        if (CutHp(ref overflowValueSN))
            result = 1;
        Record(hit);
        DieWithoutHp();
        isImmune = hit.IsImmune;
        return result;
    }

    /// <summary>The remaining strength of the listed shields, or of all.</summary>
    public long CountShield(List<BuffShieldFVO>? idList)
    {
        var sumSN = 0L;
        foreach (BuffShield shield in Live("Shield"))
            if (idList is not { Count: > 0 } || IsListed(idList, shield.ca.id))
                sumSN += shield.seValue_SN;
        return sumSN;
    }

    /// <summary>The shields as a share of the maximum hit points; only the bars use it.</summary>
    public float CountShieldPercent() => property.GetValueSN("HpMax") is > 0 and var hpSN ? (float)CountShield(null) / hpSN : 0;

    /// <summary>Marks that the unit has parried a hit, which is shown in its next frame.</summary>
    public void Block() => _isAddBlockEffect = true;

    private static bool IsListed(List<BuffShieldFVO> list, int id)
    {
        foreach (var row in list)
            if (row.buffId.id == id)
                return true;
        return false;
    }

    // Hits also reduce the shields of an immune unit.
    private void Defend(ref DamageHit hit)
    {
        AskImmunity(ref hit);
        foreach (BuffSefTriggerGetDamage trigger in All("GetDamage"))
        {
            trigger.snapshot!.damageType = hit.Type;
            trigger.isSkill = hit.IsSkill;
            trigger.AddBuff();
        }
        if (Holds("Shield"))
            UseShields(ref hit);
        foreach (BuffSustainWithValue bar in Live("StaggerBar"))
            bar.AddSEValueSN(-hit.LeftSN);
    }

    // Only the oldest immunity is used; one that has ended in this frame still protects.
    private void AskImmunity(ref DamageHit hit)
    {
        if (buffSystem.GetSpecialLink("ImmuneDamage") is not { count: > 0 } link)
            return;
        if (link.first?.item is not BuffImmuneDamage { IsEnd: false } immunity)
        {
            hit.IsImmune = true;
            return;
        }
        hit.IsImmune = immunity.TryImmuneDamage(hit.Buff);
        hit.ShowsImmune = immunity.ca.isShowImmune;
    }

    private void UseShields(ref DamageHit hit)
    {
        foreach (BuffShield shield in Live("Shield"))
        {
            shield.SetHitEffect();
            shield.AddSEValueSN(-hit.LeftSN);
            hit.LeftSN = Math.Max(0, -shield.seValue_SN);
            if (shield.seValue_SN >= 0)
                break;
        }
        var absorbed = SafeMath.SafeNumberToInt(hit.AmountSN) - SafeMath.SafeNumberToInt(hit.LeftSN);
        Events.Broadcast(Enum_Event.ShieldAbsorb, this, absorbed);
        if (absorbed < 1)
            return;
        if (hit.IsShown)
            ShowText(Enum_UI.BattleInfoType.AllyAbsorb, Enum_UI.BattleInfoType.EnemyAbsorb);
        if (Side == Enum_Unit.Side.Team1)
            teamData?.battleData?.RecordBattleFlow(BattleFlow.effective_shield, absorbed, false);
    }

    private int ChangeHp(ref DamageHit hit, ref long overflowValueSN)
    {
        var canBeHurt = !hit.IsImmune && controller!.shapeShiftState == AIController.ShapeShiftState.end;
        if (hit.LeftSN >= 0 && !canBeHurt)
            return 0;
        var result = 0;
        EndureLast(ref hit);
        if (!hit.IsImmune)
        {
            var hpSN = property.GetValueSN("CurrentHp");
            if (hit.LeftSN > hpSN)
            {
                overflowValueSN = hit.LeftSN - hpSN;
                result = -1;
            }
            property.AddAttributeBase(-hit.LeftSN, "CurrentHp", "Number");
            if (hit.Buff.ca.isHitSpakle)
                ChangeViewStatus(Enum_Unit.ViewStatus.GetHit);
        }
        ChangePhase();
        return result;
    }

    private void EndureLast(ref DamageHit hit)
    {
        if (hit.LeftSN > 0)
            foreach (BuffStrongShield shield in All("StrongShield"))
            {
                hit.LeftSN = shield.Count(hit.LeftSN, property.GetValueSN("HpMax"), hit.Buff);
                hit.IsImmune |= hit.LeftSN == 0;
            }
        if (hit.LeftSN < 1 || hit.LeftSN < property.GetValueSN("CurrentHp"))
            return;
        foreach (BuffImmuneLethalDamage immunity in Live("ImmuneLethalDamage"))
        {
            immunity.AddBuff();
            hit.IsImmune = true;
            hit.ShowsImmune = immunity.ca.isShowImmuneDamage;
        }
    }

    // A boss doesn't fall below the share of hit points at which its next phase begins.
    private void ChangePhase()
    {
        var shareSN = controller!.shapeShiftHpPercentSN;
        if (shareSN < 1 || property.GetHpPercentSN() > shareSN)
            return;
        var hpSN = SafeMath.Multiplication(property.GetValueSN("HpMax"), shareSN);
        property.AddAttributeBase(hpSN - property.GetValueSN("CurrentHp"), "CurrentHp", "Number");
        controller.ShapShiftStart();
    }

    private void ReactToHeal(in DamageHit hit)
    {
        foreach (BuffSelfTriggerBeenHealed trigger in All("GetHealed"))
            if (hit.Type != "Recover" || !trigger.ca.ignoreRecover)
                trigger.AddBuff();
        Events.Broadcast(Enum_Event.OnHeal, this);
    }

    private bool CutHp(ref long overflowValueSN)
    {
        var surplusSN = property.GetValueSN("CurrentHp") - property.GetValueSN("HpMax");
        if (surplusSN <= 0)
            return false;
        overflowValueSN = surplusSN;
        property.AddAttributeBase(-surplusSN, "CurrentHp", "Number");
        return true;
    }

    private void Record(in DamageHit hit)
    {
        if (hit.LeftSN >= 1 && Holds("RecordGetDamage"))
        {
            property.AddAttributeBase(hit.LeftSN, "GetHitDmgRecord", "Number");
            foreach (var recorder in All("RecordGetDamage"))
                recorder.action?.snapshot?.AddAttributeBase(hit.LeftSN, "GetHitDmgRecord", "Number", false);
        }
        if (teamData is not { team: Enum_Unit.Side.Team1, battleData: { } statistics })
            return;
        if (hit.LeftSN >= 1)
            statistics.AddRoleData(ca.id, DataType.GetHit, hit.LeftSN);
        else if (hit.AmountSN < 0)
            statistics.AddRoleData(ca.id, DataType.GetHeal, -hit.LeftSN);
    }

    // A unit with less than one whole point dies, unless a trigger for lethal damage heals it.
    private void DieWithoutHp()
    {
        if (HasHp())
            return;
        SetNumber("CurrentHp", 0);
        foreach (BuffSelfTriggerGetDeadlyDamage trigger in Live("DeadlyDamage"))
            trigger.AddBuff();
        if (!HasHp())
            Dead();
    }

    private bool HasHp() => property.GetValueSN("CurrentHp") >= SafeMath.safeNumberTime;
}
