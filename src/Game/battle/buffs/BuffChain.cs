/// <summary>Ends chains of buffs that bring each other about without end, as data can have them by mistake.</summary>
internal static class BuffChain
{
    private const int Longest = 100;

    private static readonly HashSet<int> Named = [];
    private static int length;
    private static bool isCut;

    /// <summary>False when a buff comes too late in a chain. The chain then gets no more at all, or its branches would go on for ever.</summary>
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
