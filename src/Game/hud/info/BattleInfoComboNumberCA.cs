/// <summary>The record of a number that grows with every hit of a combo. Times are seconds.</summary>
public class BattleInfoComboNumberCA : BattleInfoNumberCA
{
    public double moveUpDuration;
    public double moveDownDuration;

    /// <summary>How much larger it becomes with each hit.</summary>
    public double scaleTimes;
    public double scaleOnceDuration;
}
