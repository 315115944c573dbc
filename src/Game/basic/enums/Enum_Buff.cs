/// <summary>Enumerations of buffs; data refers to their names as text.</summary>
public static class Enum_Buff
{
    /// <summary>
    /// The names don't all fit the endings in DamageSource: MakeDamageUpFire and MakeDamageUpPhysic
    /// exist, MakeDamageUpFrozen and MakeDamageUpThunder don't, so a source can't be found by
    /// appending the type's name.
    /// </summary>
    public enum DamageType
    {
        Magic, Frozen, Fire, Thunder, AntiEnergy, Physic, Real, Heal, Recover, HitHeal,
    }

    public enum Target
    {
        Target, Owner,
    }

    /// <summary>
    /// The place in this list decides what counts as snapshot data: SnapshotKeys takes the members
    /// from CurrentHp (0) to SummonFinalDamageUp (67). A member inserted before that end joins the
    /// set by itself; one added after it has to be named there. The same 68 names open
    /// Enum_Unit.AttributeType in a slightly different order, CurrentHp being 0 here and 1 there,
    /// so convert between the two by name and not by number.
    /// </summary>
    public enum DamageSource
    {
        CurrentHp, HpMax, Def, Atk, Cri, CriDamage, Accelerate, Block, BlockRate, Luck, skillRateOffset, MakeDamageUp,
        MakeDamageDown, MakeDamageMultiplier, MakeDamageUpPhysic, MakeDamageDownPhysic, MakeDamageUpMagic,
        MakeDamageDownMagic, MakeDamageUpFreeze, MakeDamageDownFreeze, MakeDamageUpFire, MakeDamageDownFire,
        MakeDamageUpElectric, MakeDamageDownElectric, MakeDamageUpAntiEnergy, MakeDamageDownAntiEnergy, MakeHealUp,
        MakeHealDown, MakeHealMultiplier, MakeRecoverUp, MakeRecoverDown, MakeRecoverMultiplier, MakeHitHealUp,
        MakeHitHealDown, MakeHitHealMultiplier, MakeShieldUp, MakeShielddown, MakeDamageFinalUp, MakeDamageFinalDown,
        GetDamageUp, GetDamageDown, GetDamageMultiplier, GetDamageUpPhysic, GetDamageDownPhysic, GetDamageUpMagic,
        GetDamageDownMagic, GetDamageUpFreeze, GetDamageDownFreeze, GetDamageUpFire, GetDamageDownFire,
        GetDamageUpElectric, GetDamageDownElectric, GetDamageUpAntiEnergy, GetDamageDownAntiEnergy, GetHealUp,
        GetHealDown, GetHealMultiplier, GetRecoverUp, GetRecoverDown, GetRecoverMultiplier, GetHitHealUp,
        GetHitHealDown, GetHitHealMultiplier, GetDamageFinalUp, GetDamageFinalDown, GetHitDmgRecord, SummonAtkUp,
        SummonFinalDamageUp, TargetNum, TargetHpMax, TargetCurrentHp, TargetDef, TargetAtk, TargetCri,
        TargetCriDamage, TargetAccelerate, TargetBlock, TargetBlockRate, TargetHpPercent, TargetLostHP, TargetLuck,
        MakeDamage, MakeSingleDamage, MakeDamagePhysical, MakeDamageMagical, MakeDamageFreeze, MakeDamageFire,
        MakeDamageElectric, MakeDamageAntiEnergy, DamageSpillover, HealSpillover, SpendCost, PhysicalDamageTotal,
        MagicalDamageTotal, FreezeDamageTotal, FireDamageTotal, ElectricDamageTotal, AntiEnergyDamageTotal,
        MakeDamageTotal, DispelLevel, ExtraAttackActive, DrawCardNum, CustomData, FixedValue, LostHP, TargetLevel,
        TeamAttack, TeamAttackAvg, CurrentHpPercent, OwnerLevel,
    }

    /// <summary>
    /// The members mean own position and target position. Translating them would break data that
    /// holds the names.
    /// </summary>
    public enum BuffMoveRef
    {
        自身位置, 目标位置,
    }

    public enum EffectPoint
    {
        Origin, GetHit, Effect, Top, BattleCenter,
    }

    /// <summary>
    /// NotChange is 1 here but 0 in OverlayTimeType and OverlayValueType, so an unset field reads
    /// as UseNew here and as NotChange there.
    /// </summary>
    public enum OverlayType
    {
        UseNew, NotChange, AddSource, UseHigher,
    }

    public enum OverlayTimeType
    {
        NotChange, Add, Reset,
    }

    /// <summary>
    /// Add is 4 here and 1 in OverlayTimeType, so a cast between the two changes the meaning.
    /// </summary>
    public enum OverlayValueType
    {
        NotChange, Cover, UseBigger, UseSmaller, Add,
    }

    public enum SpecialEffect
    {
        Null, Stun, Taunt, Shield, StaggerBar, Stagger, SuperArmor, DeadlyDamage, ExtraAttack, ExchangeAction,
        ExchangeCard, ActionStartBuff, ExchangeCardNum, ExchangeBuff, DotSourceUp, BanMove, BanNormalAttack, BanTurn,
        GetHealed, BuffFixer, ImmuneDamage, NormalAttack, SummonExtra, TakeDamage, AttributeTransfer, MarkTarget,
        Imprison, UseSkillTrigger, WeatherResistance, IgnoreMagicReduce, IgnorePhysicalReduce, AdjustHandCost,
        GetDamage, RecordGetDamage, ExchangeInvalidBuff, SetDamage, ChangeUnitColor, ParryTrigger, MoveCommand,
        StrongShield, ChangeSustainEffect, AdjustBullet, InjureToShare, NormalAttackAddHitBuff, DestroyCardInHand,
        Freeze, DiscardCD, ImmuneEffect, ImmuneSpecialEffect, ImmuneLethalDamage, AddAttributeByBuffId,
        AdjustAttribute, LockCardCost, AdjustSustain, CardViewBanUse, CardViewBanDescription, AntiInjure, Invisible,
        Polymorph, DiscardBtnExtra, Evasion, ImmuneBuff, SetMaxDamage, BanCharge, BanSkill, CardEffect, NAOffset,
    }

    public enum CheckTagType
    {
        And, Or, Wrong,
    }

    /// <summary>
    /// The numbers are written out, and 3 is free. They differ from those of JudgeType2 and
    /// Condition: JudgeType2.Equal is 4, which is All here, so a cast would turn one test into
    /// another.
    /// </summary>
    public enum JudgeType
    {
        Greater = 0,
        Less = 1,
        Equal = 2,
        All = 4,
    }

    public enum JudgeType2
    {
        Greater, GreaterAndEqual, Less, LessAndEqual, Equal,
    }

    public enum Condition
    {
        Max, Min, Greater, Less, All, Equal,
    }

    public enum SkillSelect
    {
        Default, Skill1, Skill2, Skill3,
    }

    /// <summary>
    /// Enum_Cards has a CardSource with other members, so code that uses both needs the outer class
    /// name.
    /// </summary>
    public enum CardSource
    {
        StandardDraw, PrecedenceDeck, PrecedenceGraveyard, OnlyDeck, OnlyGraveyard,
    }

    public enum TargetType
    {
        Everyone, Self, ExceptSelf,
    }

    public enum CardEffectType
    {
        Total, Front, Back,
    }

    /// <summary>
    /// Enemy is 0, so an unset field can't be told from a chosen Enemy.
    /// </summary>
    public enum TeamType
    {
        Enemy, Ally, Neutral,
    }

    public enum BaseEffect
    {
        OtherEffect, PositiveEffect, NegativeEffect,
    }

    public enum LuckType
    {
        AddLuck, ReduceLuck, IgnoreLuck,
    }

    public enum SearchGrave
    {
        ToHand, ToGrave, ToDeck,
    }

    public enum RepelledType
    {
        OwnerDriction, World, OwnerCenter,
    }

    /// <summary>
    /// Built once from the enum and compared by exact case. The range gives 68 names, and the list
    /// adds six from behind it: CurrentHp and MakeDamage are in, TargetAtk and LostHP aren't. An
    /// unknown key gives false.
    /// </summary>
    private static readonly HashSet<string> SnapshotKeys =
    [
        .. Enum.GetValues<DamageSource>().Where(source => source <= DamageSource.SummonFinalDamageUp).Select(source => source.ToString()),
        nameof(DamageSource.MakeDamage), nameof(DamageSource.MakeSingleDamage), nameof(DamageSource.MakeDamagePhysical),
        nameof(DamageSource.MakeDamageMagical), nameof(DamageSource.ExtraAttackActive), nameof(DamageSource.FixedValue),
    ];

    /// <summary>Whether a frozen attribute set can supply the damage source of this name.</summary>
    public static bool CheckIsInSnapshot(string key) => SnapshotKeys.Contains(key);
}
