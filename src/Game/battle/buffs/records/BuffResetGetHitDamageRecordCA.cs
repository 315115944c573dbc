/// <summary>The record of a buff that forgets hits.</summary>
public class BuffResetGetHitDamageRecordCA : BuffBaseCA;
