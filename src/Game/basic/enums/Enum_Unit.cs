/// <summary>Enumerations of fighting units; data refers to their names as text.</summary>
public static class Enum_Unit
{
    public enum Camp
    {
        CampA, CampB, CampC, CampD, CampE,
    }

    public enum KnockUpState
    {
        inSky, onGround, stop,
    }

    /// <summary>
    /// The gaps leave room for levels in between. Compared as numbers, Hit (40) lies above
    /// NormalSkill (30) and below SpecialSkill (50).
    /// </summary>
    public enum ActionLevel
    {
        Stand = 0,
        Move = 10,
        NormalAttack = 20,
        NormalSkill = 30,
        Hit = 40,
        SpecialSkill = 50,
        System = 100,
    }

    public enum BaseAction
    {
        Stand, Move, Attacked, Stun, Dead, AttackedBack, KnockUp, Victory,
    }

    /// <summary>
    /// CostRestore is also in AttributeType, 6 here and 69 there, so a bare number doesn't say
    /// which is meant.
    /// </summary>
    public enum TeamAttritebuteType
    {
        DrawCardAfterDiscardBtn, DiscardBtnCooldown, AutoDrawInterval, HandCardMax, DrawCardAfterBattle, StartCost,
        CostRestore, MaxCost,
    }

    /// <summary>
    /// The names up to GetHitDmgRecord (67) also open DamageSource and belong to its snapshot set;
    /// Energy, CostRestore and BodyScale have no counterpart there. A name changed in one enum
    /// alone no longer matches the other.
    /// </summary>
    public enum AttributeType
    {
        HpMax, CurrentHp, Def, Atk, Cri, CriDamage, Accelerate, Block, BlockRate, Luck, skillRateOffset, MakeDamageUp,
        MakeDamageDown, MakeDamageMultiplier, MakeDamageUpPhysic, MakeDamageDownPhysic, MakeDamageUpMagic,
        MakeDamageDownMagic, MakeDamageUpFreeze, MakeDamageDownFreeze, MakeDamageUpFire, MakeDamageDownFire,
        MakeDamageUpElectric, MakeDamageDownElectric, MakeDamageUpAntiEnergy, MakeDamageDownAntiEnergy, MakeHealUp,
        MakeHealDown, MakeHealMultiplier, MakeRecoverUp, MakeRecoverDown, MakeRecoverMultiplier, MakeHitHealUp,
        MakeHitHealDown, MakeHitHealMultiplier, MakeShieldUp, MakeShielddown, MakeDamageFinalUp, MakeDamageFinalDown,
        GetDamageUp, GetDamageDown, GetDamageMultiplier, GetDamageUpPhysic, GetDamageDownPhysic, GetDamageUpMagic,
        GetDamageDownMagic, GetDamageUpFreeze, GetDamageDownFreeze, GetDamageUpFire, GetDamageDownFire,
        GetDamageUpElectric, GetDamageDownElectric, GetDamageUpAntiEnergy, GetDamageDownAntiEnergy, GetHealUp,
        GetHealDown, GetHealMultiplier, GetRecoverUp, GetRecoverDown, GetRecoverMultiplier, GetHitHealUp,
        GetHitHealDown, GetHitHealMultiplier, GetDamageFinalUp, GetDamageFinalDown, SummonAtkUp, SummonFinalDamageUp,
        GetHitDmgRecord, Energy, CostRestore, BodyScale,
    }

    public enum AttributeNumType
    {
        Number, Percent, PercentDown, Multiplier,
    }

    /// <summary>
    /// Counts from 1, so 0, the value of an unset field, is no side.
    /// </summary>
    public enum Side
    {
        Team1 = 1,
        Team2 = 2,
        Team3 = 3,
        TeamSys = 99,
    }

    public enum Direction
    {
        left = -1,
        right = 1,
    }

    public enum ViewStatus
    {
        Normal, GetHit, AttackTest, HealTest, HealAndAttackTest,
    }

    public enum Job
    {
        Stike, Tank, Shooter, Magician, Healer, Supporter,
    }

    /// <summary>
    /// Numbers start at 0: oneStar is 0 and FiveStar 4, one less than the stars.
    /// </summary>
    public enum Quality
    {
        oneStar, twoStar, threeStar, fourStar, FiveStar,
    }

    /// <summary>
    /// One bit per team, 1 &lt;&lt; (side - 1): Team3 is 4, not 3 as in Side. TeamSys has no bit.
    /// </summary>
    public enum SelfMask
    {
        Team1 = 1,
        Team2 = 2,
        Team3 = 4,
    }

    /// <summary>
    /// The teams that can be hit, as SelfMask bits. Team1 is 2 + 4 = 6, the other two teams, so 6
    /// &amp; SelfMask.Team2 is 2, a hit, and 6 &amp; SelfMask.Team1 is 0. Every is 1 + 2 + 4 = 7,
    /// and the Only members hold a single bit.
    /// </summary>
    public enum HitMask
    {
        Team1 = 6,
        Team2 = 5,
        Team3 = 3,
        Every = 7,
        OnlyTeam1 = 1,
        OnlyTeam2 = 2,
        OnlyTeam3 = 4,
    }

    public enum CreateBulletTargetType
    {
        CurrentTarget, OneEach, Random, OneByOne, FixedPosition,
    }

    /// <summary>
    /// Self is 2 here and 1 in Enum_Buff.TargetType, so the two can't be cast into one another.
    /// </summary>
    public enum TargetType
    {
        Ally, AllyExceptSelf, Self, Enemy, EnemyExceptSelf, Every, OnlyTeam1, OnlyTeam2, OnlyTeam3, ExceptSelf,
        Leader,
    }

    public enum ActionType
    {
        StaggerFront, StaggerBack, StaggerRandom,
    }

    public enum Stance
    {
        DeafaultStance, FrontRow, MiddleRow, BackRow,
    }

    /// <summary>
    /// BackPos is 2, while BackRow in Stance is 3 because of MiddleRow.
    /// </summary>
    public enum Position
    {
        DefaultPos, FrontPos, BackPos,
    }

    /// <summary>
    /// Compares exact names in exact case; null and other attributes, such as Cri or Block, give
    /// false.
    /// </summary>
    public static bool IsBaseAttribute(string type) => type is "HpMax" or "CurrentHp" or "Def" or "Atk" or "Luck" or "Accelerate";
}
