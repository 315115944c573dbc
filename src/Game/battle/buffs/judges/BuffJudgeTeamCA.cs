/// <summary>The record of a question about sides.</summary>
public class BuffJudgeTeamCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.TeamType"/>.</summary>
    public string teamType = "";
}
