/// <summary>A number that rises from 0, stays and falls back, in so many steps each.</summary>
internal struct Swell(float most, int rise, int stay, int fall)
{
    private int rise = rise;
    private int stay = stay;
    private int left = fall;
    private readonly float risePerStep = rise > 0 ? most / rise : 0;
    private readonly float fallPerStep = fall > 0 ? most / fall : most;

    public float Value { get; private set; } = rise > 0 ? 0 : most;

    public bool IsOver { get; private set; }

    public void Step()
    {
        if (rise > 0)
        {
            Value = --rise == 0 ? most : Value + risePerStep;
            return;
        }
        if (stay > 0)
        {
            stay--;
            return;
        }
        IsOver = --left < 0;
        Value = Math.Clamp(Value - fallPerStep, Math.Min(0, most), Math.Max(0, most));
    }
}
