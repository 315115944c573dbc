/// <summary>What is left of a periodic buff that was ended before its time.</summary>
public class CopyBuffParam(int dotTimeLeft, BuffDotCA dotCA, Snapshot dotSnapshot)
{
    public int dotTimeLeft = dotTimeLeft;
    public BuffDotCA dotCA = dotCA;
    public Snapshot dotSnapshot = dotSnapshot;
}
