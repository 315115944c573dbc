/// <summary>The record of the dearest card.</summary>
public class BuffDrawCardWithMaxCostCA : BuffDrawCardBaseCA;
