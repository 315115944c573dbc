/// <summary>Lets something happen only once in so many frames.</summary>
internal struct Cooldown
{
    private int framesLeft;

    /// <summary>False while the last time is too near; otherwise the pause begins anew.</summary>
    public bool Begin(int frames)
    {
        if (framesLeft > 0)
            return false;
        framesLeft = frames;
        return true;
    }

    public void Step() => framesLeft = Math.Max(framesLeft - 1, 0);
}
