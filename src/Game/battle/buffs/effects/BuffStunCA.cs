/// <summary>The record of a daze.</summary>
public class BuffStunCA : BuffSustainCA;
