namespace Adv;

/// <summary>Measures a skill's intervals in game time.</summary>
public struct SkillTimer
{
    private float _passed;

    /// <summary>Advances by one step. Returns true and restarts once more than the given number of seconds has passed.</summary>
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
