/// <summary>The record of a note about a change of cost.</summary>
public class BuffRecordAdjustCardCostCA : BuffRecordDataBaseCA;
