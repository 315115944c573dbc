/// <summary>The formulas for hits, heals and shields. Each product is truncated, so replays depend on the order of the factors.</summary>
public static class Formula
{
    private const long One = 10000;

    private static readonly Dictionary<string, Keys> Damages = new()
    {
        ["Physic"] = new("MakeDamageUpPhysic", "MakeDamageDownPhysic", "GetDamageUpPhysic", "GetDamageDownPhysic"),
        ["Magic"] = new("MakeDamageUpMagic", "MakeDamageDownMagic", "GetDamageUpMagic", "GetDamageDownMagic"),
        ["Frozen"] = new("MakeDamageUpFreeze", "MakeDamageDownFreeze", "GetDamageUpFreeze", "GetDamageDownFreeze"),
        ["Fire"] = new("MakeDamageUpFire", "MakeDamageDownFire", "GetDamageUpFire", "GetDamageDownFire"),
        ["Thunder"] = new("MakeDamageUpElectric", "MakeDamageDownElectric", "GetDamageUpElectric", "GetDamageDownElectric"),
        ["AntiEnergy"] = new("MakeDamageUpAntiEnergy", "MakeDamageDownAntiEnergy", "GetDamageUpAntiEnergy", "GetDamageDownAntiEnergy"),
    };

    private static readonly Dictionary<string, Keys> Heals = new()
    {
        ["Heal"] = new("MakeHealUp", "MakeHealDown", "GetHealUp", "GetHealDown", "MakeHealMultiplier", "GetHealMultiplier"),
        ["Recover"] = new("MakeRecoverUp", "MakeRecoverDown", "GetRecoverUp", "GetRecoverDown", "MakeRecoverMultiplier", "GetRecoverMultiplier"),
        ["HitHeal"] = new("MakeHitHealUp", "MakeHitHealDown", "GetHitHealUp", "GetHitHealDown", "MakeHitHealMultiplier", "GetHitHealMultiplier"),
    };

    private static readonly Dictionary<string, string> TargetAttributes = new()
    {
        ["TargetAtk"] = "Atk",
        ["TargetHpMax"] = "HpMax",
        ["TargetCurrentHp"] = "CurrentHp",
        ["TargetDef"] = "Def",
        ["TargetCri"] = "Cri",
        ["TargetCriDamage"] = "CriDamage",
        ["TargetAccelerate"] = "Accelerate",
        ["TargetBlock"] = "Block",
        ["TargetBlockRate"] = "BlockRate",
        ["TargetLuck"] = "Luck",
    };

    public static int TimeToFrame(float time) => (int)(time / GameSetting.Instance.frameTime + 1);

    public static double FrameToTime(int frame) => SafeMath.DecimalPlaceHandler(GameSetting.Instance.frameTime * frame);

    /// <summary>The damage of one hit; negative for a heal. isIgnoreDamageReduce skips the target's reduction of this type of damage.</summary>
    public static long CountDamageSN(
        string damageType, long atkSN, long skillRateFactorSN, bool isCrit, Snapshot snapshot, Unit target, long blockSN, long levelConstant, bool isStraightDamage, bool isIgnoreDamageReduce)
    {
        var rate = skillRateFactorSN + snapshot.GetValueSN("skillRateOffset", false);
        if (Damages.TryGetValue(damageType, out var keys))
        {
            if (isCrit)
                rate = SafeMath.Multiplication(rate, One + snapshot.GetValueSN("CriDamage", false));
            return CountDamage(isIgnoreDamageReduce ? keys with { GetDown = "" } : keys, atkSN, rate, snapshot, target.property, blockSN, levelConstant, isStraightDamage);
        }
        if (Heals.TryGetValue(damageType, out keys))
            return CountHeal(keys, atkSN, rate, snapshot, target.property);
        return damageType == "Real" ? CountRealDamage(atkSN, rate) : 0;
    }

    public static long CountShield(long atkSN, long skillRateFactorSN, Snapshot snapshot)
    {
        var factor = SafeMath.Multiplication(One + snapshot.GetValueSN("MakeShieldUp", false), One - snapshot.GetValueSN("MakeShielddown", false));
        return Math.Max(One, SafeMath.Floor(SafeMath.Multiplication(SafeMath.Multiplication(atkSN, skillRateFactorSN), factor)));
    }

    /// <summary>The share of damage that a defence value blocks.</summary>
    public static long CountDefPercent(long defSN) => SafeMath.Division(defSN, defSN + 2000000);

    /// <summary>Draws one random number, whatever the rate.</summary>
    public static bool IsCrit(long critRateSN) => SafeMath.CountProbability(critRateSN, One);

    /// <summary>An integer in a range with an exclusive upper bound, derived from the random generator's state without drawing a number.</summary>
    internal static int FromSeed(int least, int beyond)
    {
        // Scrambles the seed, so that neighbouring seeds give different numbers.
        var mixed = unchecked(SRandom.GetRandSeed() * 22695477 + 1) & 0xFFFF;
        return least + (int)(mixed * Math.Max(0, beyond - least) >> 16);
    }

    /// <summary>The interval between two normal attacks in frames.</summary>
    public static int CountAtkSpeedInterval(long atkSpeedSN)
    {
        var setting = GameSetting.Instance;
        var speed = Math.Clamp(atkSpeedSN, setting.atkSpeedMin_SN, setting.atkSpeedMax_SN);
        return SafeMath.SafeNumberToInt(SafeMath.Division(setting.atkSpeedBase_SN * setting.fps, speed));
    }

    /// <summary>The base value of an effect, by the name of its source; "CustomData" stands for what the action has stored under a tag.</summary>
    internal static long GetValueSN(string source, string customDataTag, long sourceRate_SN, Snapshot snapshot, IBuffSystem? target, Unit? owner)
    {
        var isCustom = source == "CustomData";
        return GetValueSNBySource(isCustom ? customDataTag : source, sourceRate_SN, snapshot, isCustom, target, owner);
    }

    /// <summary>The base value of an effect, by the name of its source.</summary>
    public static long GetValueSNBySource(string sourceType, long sourceRate_SN, Snapshot snapshot, bool isCustomData, IBuffSystem? target, Unit? owner) => sourceType switch
    {
        "FixedValue" => sourceRate_SN,
        "OwnerLevel" => sourceRate_SN * (owner?.lv ?? 0),
        "TargetLevel" => sourceRate_SN * ((target as Unit)?.lv ?? 0),
        "TargetNum" => sourceRate_SN * snapshot.targetList.Count,
        "TeamAttack" => owner?.teamData?.GetTeamAtk() ?? 0,
        "TeamAttackAvg" => owner?.teamData?.GetTeamAtkAvg() ?? 0,
        "CurrentHpPercent" => owner?.property.GetHpPercentSN() ?? 0,
        "LostHP" => owner?.property.GetLoseHP() ?? 0,
        "TargetHpPercent" => target?.property.GetHpPercentSN() ?? 0,
        "TargetLostHP" => target?.property.GetLoseHP() ?? 0,
        _ when TargetAttributes.TryGetValue(sourceType, out var attribute) => target?.property.GetValueSN(attribute) ?? 0,
        _ => SafeMath.Multiplication(snapshot.GetValueSN(sourceType, isCustomData), sourceRate_SN),
    };

    private static long CountDamage(Keys keys, long atk, long rate, Snapshot maker, Property taker, long block, long levelConstant, bool isStraight)
    {
        var made = Chain(rate, One + Made("MakeDamageUp"), One - Made("MakeDamageDown"), One + Made(keys.MakeUp), One - Made(keys.MakeDown));
        made = Chain(made, One + Made("MakeDamageFinalUp"), One - Made("MakeDamageFinalDown"));
        var taken = Chain(One + Taken("GetDamageUp"), One - Taken("GetDamageDown"), Taken("GetDamageMultiplier"), One + Taken(keys.GetUp), One - Taken(keys.GetDown));
        taken = Chain(taken, One + Taken("GetDamageFinalUp"), One - Taken("GetDamageFinalDown"));
        if (!isStraight)
            atk = SafeMath.Multiplication(atk, SafeMath.Division(atk - Taken("Def"), levelConstant) + One);
        return Math.Max(One, SafeMath.Floor(Chain(atk, made, taken)) - block);

        long Made(string key) => maker.GetValueSN(key, false);
        long Taken(string key) => taker.GetValueSN(key);
    }

    private static long CountHeal(Keys keys, long atk, long rate, Snapshot maker, Property taker)
    {
        var amount = Chain(atk, rate, One + maker.GetValueSN(keys.MakeUp, false), One - maker.GetValueSN(keys.MakeDown, false), maker.GetValueSN(keys.MakeMultiplier, false));
        amount = Chain(amount, One + taker.GetValueSN(keys.GetUp), One - taker.GetValueSN(keys.GetDown), taker.GetValueSN(keys.GetMultiplier));
        return -Math.Max(0, SafeMath.Floor(amount));
    }

    private static long CountRealDamage(long atk, long rate) => Math.Max(One, SafeMath.Floor(SafeMath.Multiplication(atk, rate)));

    private static long Chain(long start, params ReadOnlySpan<long> factors)
    {
        foreach (var factor in factors)
            start = SafeMath.Multiplication(start, factor);
        return start;
    }

    /// <summary>The names of the attributes that change one type of damage or heal.</summary>
    private readonly record struct Keys(string MakeUp, string MakeDown, string GetUp, string GetDown, string MakeMultiplier = "", string GetMultiplier = "");
}
