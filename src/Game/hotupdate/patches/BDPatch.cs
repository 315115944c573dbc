/// <summary>The patch of a break point.</summary>
public class BDPatch
{
    /// <summary>One of the patch kinds of <see cref="RUZUManager"/>.</summary>
    public int type;

    public string bdid = "";

    /// <summary>The patch's name; for placeholders the label.</summary>
    public string name = "";
}
