/// <summary>Evaluates the comparison operators that records name.</summary>
internal static class Comparison
{
    /// <summary>Applies an operator to two numbers; false for an unknown operator.</summary>
    public static bool Holds(string word, long value, long other) => word switch
    {
        "Greater" => value > other,
        "Less" => value < other,
        "Equal" => value == other,
        _ => false,
    };

    /// <summary>For records that also offer "or equal".</summary>
    public static bool HoldsOrEqual(string word, long value, long other) => word switch
    {
        "GreaterAndEqual" => value >= other,
        "LessAndEqual" => value <= other,
        _ => Holds(word, value, other),
    };

    /// <summary>For records in which any other operator means "Greater".</summary>
    public static bool HoldsOrGreater(string word, long value, long other) => Holds(word is "Less" or "Equal" ? word : "Greater", value, other);

    /// <summary>Compares the energy regeneration of the player's side with a number, or with the sum of its crew's rates.</summary>
    public static bool HoldsForCostRestore(string word, long numberSN, bool isAgainstCrew)
    {
        if (Partner.Manager<BattleControlManager>().GetTeamData(1) is not { } team)
            return false;
        return word == "All" || Holds(word, team.property.GetValueSN("CostRestore"), isAgainstCrew ? team.GetTeamRoleCostRestore() : numberSN);
    }
}
