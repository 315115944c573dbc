/// <summary>Compares numbers by the words that records use.</summary>
internal static class Comparison
{
    /// <summary>Compares two numbers as the word says; false for an unknown word.</summary>
    public static bool Holds(string word, long value, long other) => word switch
    {
        "Greater" => value > other,
        "GreaterAndEqual" => value >= other,
        "Less" => value < other,
        "LessAndEqual" => value <= other,
        "Equal" => value == other,
        _ => false,
    };

    /// <summary>For records in which any other word means "Greater".</summary>
    public static bool HoldsOrGreater(string word, long value, long other) => Holds(word is "Less" or "Equal" ? word : "Greater", value, other);

    /// <summary>Compares how fast the player's side gains energy with a number, or with the rates of its crew together.</summary>
    public static bool HoldsForCostRestore(string word, long numberSN, bool isAgainstCrew)
    {
        if (Partner.Manager<BattleControlManager>().GetTeamData(1) is not { } team)
            return false;
        return word == "All" || Holds(word, team.property.GetValueSN("CostRestore"), isAgainstCrew ? team.GetTeamRoleCostRestore() : numberSN);
    }
}
