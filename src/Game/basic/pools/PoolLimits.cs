namespace Pool.Control;

/// <summary>How many elements a static pool holds, and when it makes more.</summary>
internal struct PoolLimits()
{
    public const int DefaultCapacity = 999;

    private bool initialized;

    public int Capacity { get; private set; } = DefaultCapacity;
    public bool FillsItself { get; private set; }
    public int FillCount { get; private set; } = 1;
    public int WarningLine { get; private set; } = 10;

    /// <summary>The capacity may change every time; the rest is settled the first time.</summary>
    public void Set(int capacity, bool fillsItself, float warningLine, float fillCount)
    {
        Capacity = capacity == -1 ? DefaultCapacity : capacity;
        if (initialized)
            return;
        initialized = true;
        FillsItself = fillsItself;
        WarningLine = (int)MathF.Floor(Math.Clamp(warningLine, 0.1f, 1f) * Capacity);
        FillCount = Math.Max(1, (int)MathF.Floor(Math.Clamp(fillCount, 0.05f, 0.2f) * Capacity));
    }
}
