/// <summary>The record of a stun that armour doesn't stop.</summary>
public class BuffSpecialStunCA : BuffSustainCA;
