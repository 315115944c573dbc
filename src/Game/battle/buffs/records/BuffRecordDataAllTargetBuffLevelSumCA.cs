/// <summary>The record of a note about a buff of all targets.</summary>
public class BuffRecordDataAllTargetBuffLevelSumCA : BuffRecordDataBaseCA
{
    public FactoryOrder buffFO = new();
}
