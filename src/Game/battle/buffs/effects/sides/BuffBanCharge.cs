/// <summary>Its holder gains no energy.</summary>
public class BuffBanCharge(BuffBanChargeCA ca) : BuffSustain(ca, "BanCharge");
