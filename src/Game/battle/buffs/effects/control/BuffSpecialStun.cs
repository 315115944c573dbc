/// <summary>Stops its holder once it has done what it is doing. Armour is no help.</summary>
public class BuffSpecialStun(BuffSpecialStunCA ca) : StunBase(ca);
