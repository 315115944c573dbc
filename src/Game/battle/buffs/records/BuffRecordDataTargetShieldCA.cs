/// <summary>The record of a note about shields.</summary>
public class BuffRecordDataTargetShieldCA : BuffRecordDataBaseCA
{
    /// <summary>The shields that count; without any, all do.</summary>
    public List<BuffShieldFVO> buffShieldList = [];
}
