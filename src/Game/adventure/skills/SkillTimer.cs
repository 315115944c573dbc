namespace Adv;

/// <summary>Counts the seconds that a skill waits, in the game's time.</summary>
public struct SkillTimer
{
    private float _passed;

    /// <summary>Goes on by one step. True when more than so many seconds are over; then it begins anew.</summary>
    public bool Passes(float seconds)
    {
        _passed += Clock.Delta;
        if (_passed <= seconds)
            return false;
        _passed = 0;
        return true;
    }

    public void Restart() => _passed = 0;
}
