/// <summary>The record of other targets.</summary>
public class BuffFindTargetsCA : UnitSearchCA
{
    public bool isRandom;
}
