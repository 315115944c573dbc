/// <summary>The record of a buff that counts the units around its holder.</summary>
public class UnitCountCA : UnitSearchCA
{
    private static readonly List<Unit> Found = [];

    public long radius_SN;

    /// <summary>How many there are, as the owner sees friends and foes.</summary>
    internal int CountAround(Unit holder, Unit owner)
    {
        Search.FindAround(Found, holder, radius_SN, owner);
        var count = Found.Count;
        Found.Clear();
        return count;
    }
}
