/// <summary>The record of a stun.</summary>
public class BuffStunCA : BuffSustainCA;
