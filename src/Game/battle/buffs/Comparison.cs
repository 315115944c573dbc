/// <summary>Compares numbers by the words that records use.</summary>
internal static class Comparison
{
    /// <summary>Whether a number is to another one as the word says; a word that says nothing never fits.</summary>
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

    /// <summary>How fast the player's side gets energy, against a number or against what its crew brings together.</summary>
    public static bool HoldsForCostRestore(string word, long numberSN, bool isAgainstCrew)
    {
        if (Partner.Manager<BattleControlManager>().GetTeamData(1) is not { } team)
            return false;
        return word == "All" || Holds(word, team.property.GetValueSN("CostRestore"), isAgainstCrew ? team.GetTeamRoleCostRestore() : numberSN);
    }
}
