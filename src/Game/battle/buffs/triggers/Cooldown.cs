/// <summary>Lets something happen only once in so many frames.</summary>
internal struct Cooldown
{
    private int _framesLeft;

    /// <summary>False while the last time is too near; otherwise the pause begins anew.</summary>
    public bool Begin(int frames)
    {
        if (_framesLeft > 0)
            return false;
        _framesLeft = frames;
        return true;
    }

    public void Step() => _framesLeft = Math.Max(_framesLeft - 1, 0);
}
