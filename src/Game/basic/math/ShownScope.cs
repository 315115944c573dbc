/// <summary>Marks code that only changes the presentation. In tests, using the battle's random numbers inside it throws an exception.</summary>
internal readonly ref struct ShownScope : IDisposable
{
    /// <summary>Set by tests, so that a battle that depends on its presentation fails at that point.</summary>
    public static bool IsGuarded;

    private static bool _isShown;

    private readonly bool _before;

    public ShownScope(bool isOnlyShown) => (_before, _isShown) = (_isShown, isOnlyShown);

    public static bool RefusesDice => IsGuarded && _isShown;

    public void Dispose() => _isShown = _before;
}
