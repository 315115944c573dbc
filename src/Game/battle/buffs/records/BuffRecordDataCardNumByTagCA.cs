/// <summary>The record of a note about cards.</summary>
public class BuffRecordDataCardNumByTagCA : CardCountCA;
