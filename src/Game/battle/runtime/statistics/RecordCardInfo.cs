/// <summary>One played card as the result screen draws it.</summary>
public class RecordCardInfo(
    string roleResPath, string cardTypePath, string iconPath, string cost1Path, int width1, int height1, int x1, string cost2Path, int width2, int height2, int x2, bool hasNoCostSign, bool hasLeaderCardSign)
{
    public string roleResPath = roleResPath;
    public string cardTypePath = cardTypePath;
    public string iconPath = iconPath;

    /// <summary>The picture of the cost's tens; none for a cost of one digit.</summary>
    public string cost1Path = cost1Path;

    public int width1 = width1;
    public int height1 = height1;
    public int x1 = x1;
    public string cost2Path = cost2Path;
    public int width2 = width2;
    public int height2 = height2;
    public int x2 = x2;
    public bool hasNoCostSign = hasNoCostSign;
    public bool hasLeaderCardSign = hasLeaderCardSign;
}
