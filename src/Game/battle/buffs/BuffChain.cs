/// <summary>Stops infinite recursion of buffs that cause each other, which faulty data can contain.</summary>
internal static class BuffChain
{
    private const int Longest = 100;

    private static readonly HashSet<int> Named = [];
    private static int _length;
    private static bool _isCut;

    /// <summary>False for a buff nested too deeply. All later buffs of the chain are refused, too, or its branches would never end.</summary>
    public static bool Enter(BuffBase buff)
    {
        _isCut = _length > 0 && (_isCut || _length == Longest);
        if (!_isCut)
        {
            _length++;
            return true;
        }
        if (_length == Longest && Named.Add(buff.ca.id))
            Log.Warning($"{buff.ca.DebugName()} belongs to a chain of buffs without end.");
        return false;
    }

    public static void Leave() => _length--;
}
