/// <summary>The record of a buff that counts the fallen of a side.</summary>
public class BuffTriggerDeadCA : BuffTriggerBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.Side"/>.</summary>
    public string side = "";

    public int deadCount;
    public bool isIncludeSummon;

    /// <summary>The side itself.</summary>
    public Enum_Unit.Side sideEnum;

    public override void Init()
    {
        base.Init();
        sideEnum = side is "Team1" or "Team2" or "Team3" ? Enum.Parse<Enum_Unit.Side>(side) : Enum_Unit.Side.TeamSys;
    }
}
