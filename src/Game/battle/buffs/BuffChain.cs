/// <summary>Cuts endless chains of buffs that cause each other, which faulty data can contain.</summary>
internal static class BuffChain
{
    private const int Longest = 100;

    private static readonly HashSet<int> Named = [];
    private static int length;
    private static bool isCut;

    /// <summary>False for a buff too deep in a chain. All later buffs of the chain are refused, too, or its branches would never end.</summary>
    public static bool Enter(BuffBase buff)
    {
        isCut = length > 0 && (isCut || length == Longest);
        if (!isCut)
        {
            length++;
            return true;
        }
        if (length == Longest && Named.Add(buff.ca.id))
            Log.Warning($"{buff.ca.DebugName()} belongs to a chain of buffs without end.");
        return false;
    }

    public static void Leave() => length--;
}
