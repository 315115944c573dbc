namespace R;

/// <summary>Ends a factory's products that cause each other again and again within one step, as faulty records may tell them to.</summary>
internal sealed class CauseChain
{
    // The first keeps the stack from overflowing; the second ends chains that branch, or go on through what is added to the step.
    private const int Deepest = 100;
    private const int Most = 1000;

    private readonly HashSet<int> _named = [];
    private int _pass;
    private int _depth;
    private int _count;

    /// <summary>False for a product that must not start. One that does start calls <see cref="Leave"/> at the end of what it causes.</summary>
    public bool Enter(Product product)
    {
        var steps = OEF.Instance;
        if (_pass != steps.Pass)
            (_pass, _count) = (steps.Pass, 0);
        var isCaused = _depth > 0 || steps.IsRunningNew;
        if (isCaused && (_depth == Deepest || ++_count > Most))
        {
            if (_named.Add(product.ca.id))
                Log.Warning($"{product.ca.DebugName()} belongs to a chain without end.");
            return false;
        }
        _depth++;
        return true;
    }

    public void Leave() => _depth--;
}
