/// <summary>The record of a note about the units around.</summary>
public class BuffRecordDataUnitCountByTagCA : UnitCountCA;
