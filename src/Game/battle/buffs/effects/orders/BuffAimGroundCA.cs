/// <summary>The record of a fixed spot.</summary>
public class BuffAimGroundCA : BuffSustainCA
{
    public bool isNANoRange;
}
