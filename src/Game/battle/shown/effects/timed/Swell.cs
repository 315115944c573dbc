/// <summary>An envelope: a value that rises from 0, holds and falls back, each for a given number of steps.</summary>
internal struct Swell(float most, int rise, int stay, int fall)
{
    private int _rise = rise;
    private int _stay = stay;
    private int _left = fall;
    private readonly float _risePerStep = rise > 0 ? most / rise : 0;
    private readonly float _fallPerStep = fall > 0 ? most / fall : most;

    public float Value { get; private set; } = rise > 0 ? 0 : most;

    public bool IsOver { get; private set; }

    public void Step()
    {
        if (_rise > 0)
        {
            Value = --_rise == 0 ? most : Value + _risePerStep;
            return;
        }
        if (_stay > 0)
        {
            _stay--;
            return;
        }
        IsOver = --_left < 0;
        Value = Math.Clamp(Value - _fallPerStep, Math.Min(0, most), Math.Max(0, most));
    }
}
