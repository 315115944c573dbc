/// <summary>The record of blows that nothing softens.</summary>
public class BuffIgnorePhysicalReduceCA : BuffSustainCA;
