/// <summary>The record of a buff under which hits are added up.</summary>
public class BuffRecordGetHitDamageCA : BuffSustainCA;
