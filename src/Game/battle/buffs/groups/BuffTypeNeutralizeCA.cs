/// <summary>The record of a group whose buffs take levels from each other.</summary>
public class BuffTypeNeutralizeCA : BuffTypeBaseCA;
