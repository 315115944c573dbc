/// <summary>The record of a change to bullets.</summary>
public class BuffAdjustBulletCA : BuffSustainCA;
