public partial class Property
{
    private const long EnergyMaxSN = 1000000;

    public static long GetDefaultMinValueSN(string type) => type switch
    {
        "HpMax" or "Atk" => 10000,
        "BodyScale" => 5000,
        "Energy" or "MaxCost" or "Def" or "Luck" or "Block" or "BlockRate" or "Accelerate" or "CriDamage" or "SkillLv" => 0,
        "SummonAtkUp" or "SummonFinalDamageUp" or "GetHitDmgRecord" => 0,
        _ => long.MinValue,
    };

    public static long GetDefaultMaxValueSN(string type) => type switch
    {
        "BodyScale" => 15000,
        "Energy" => EnergyMaxSN,
        "MaxCost" => 990000,
        "HandCardMax" => SafeMath.IntToSafeNumber(DataManager.Current.battleConfig!.ca.handCardNumMaxFinal),
        _ => long.MaxValue,
    };

    /// <summary>Whether an attribute starts at 1 and is changed by factors.</summary>
    public static bool CheckIsMultiplier(string type) => type
        is "MakeDamageMultiplier" or "GetDamageMultiplier" or "MakeHealMultiplier" or "GetHealMultiplier"
        or "MakeRecoverMultiplier" or "GetRecoverMultiplier" or "MakeHitHealMultiplier" or "GetHitHealMultiplier";

    /// <summary>Whether a change of an attribute is a factor.</summary>
    public static bool IsMultiplied(string type, string numberType) => numberType == "Multiplier" || CheckIsMultiplier(type);
}
