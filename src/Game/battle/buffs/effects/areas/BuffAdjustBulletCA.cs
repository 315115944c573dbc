/// <summary>The record of a change to bullets.</summary>
public class BuffAdjustBulletCA : BuffSustainCA
{
    public FactoryOrder bulletId = new();
    public long speedSkillParamSN;
    public string speedSkillParamTag = "";

    /// <summary>By how many frames bullets fly longer.</summary>
    public long durationSkillParamSN;

    public string durationSkillParamTag = "";
}
