/// <summary>The record of a ban on energy.</summary>
public class BuffBanChargeCA : BuffSustainCA;
