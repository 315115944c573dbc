/// <summary>Its holder uses no skills.</summary>
public class BuffCantSkill(BuffCantSkillCA ca) : BuffSustain(ca, "BanSkill");
