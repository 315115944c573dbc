/// <summary>The record of a pace.</summary>
public class BuffSetAutoDrawCardIntervalCA : BuffSustainCA
{
    public long frameSN;
}
