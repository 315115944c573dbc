/// <summary>The record of being left alone by enemies.</summary>
public class BuffImmuneEnemyCA : BuffSustainCA;
