/// <summary>The record of a change to bullets.</summary>
public class BuffAdjustBulletCA : BuffSustainCA
{
    public FactoryOrder bulletId = new();
    public long speedSkillParamSN;
    public string speedSkillParamTag = "";

    /// <summary>Kept for the data; how long bullets fly follows from the buff's own time.</summary>
    public long durationSkillParamSN;

    public string durationSkillParamTag = "";
}
