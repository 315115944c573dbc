/// <summary>Limits something to once in a number of frames.</summary>
internal struct Cooldown
{
    private int _framesLeft;

    /// <summary>False during the cooldown; otherwise starts a new one.</summary>
    public bool Begin(int frames)
    {
        if (_framesLeft > 0)
            return false;
        _framesLeft = frames;
        return true;
    }

    public void Step() => _framesLeft = Math.Max(_framesLeft - 1, 0);
}
