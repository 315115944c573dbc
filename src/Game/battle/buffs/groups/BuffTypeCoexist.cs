/// <summary>A group whose buffs don't mind each other.</summary>
public class BuffTypeCoexist(BuffTypeCoexistCA ca) : BuffTypeBase(ca);
