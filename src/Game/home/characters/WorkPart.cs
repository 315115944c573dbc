/// <summary>What somebody works at.</summary>
public class WorkPart
{
    /// <summary>The furniture that the work is meant for.</summary>
    public string opUfId = "";
}
