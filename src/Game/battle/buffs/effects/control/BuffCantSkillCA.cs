/// <summary>The record of a ban on skills.</summary>
public class BuffCantSkillCA : BuffSustainCA;
