/// <summary>The record of magic that nothing softens.</summary>
public class BuffIgnoreMagicReduceCA : BuffSustainCA;
