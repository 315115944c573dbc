/// <summary>Marks a stretch of code that only changes what is seen. Under test, drawing the battle's random numbers in it fails.</summary>
internal readonly ref struct ShownScope : IDisposable
{
    /// <summary>Set by tests, so that a battle that depends on its picture fails where that happens.</summary>
    public static bool IsGuarded;

    private static bool isShown;

    private readonly bool _before;

    public ShownScope(bool isOnlyShown) => (_before, isShown) = (isShown, isOnlyShown);

    public static bool RefusesDice => IsGuarded && isShown;

    public void Dispose() => isShown = _before;
}
