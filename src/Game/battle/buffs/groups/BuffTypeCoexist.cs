/// <summary>A group whose buffs don't mind each other.</summary>
public class BuffTypeCoexist(BuffTypeCoexistCA ca) : BuffTypeBase(ca);

/// <summary>The record of a group whose buffs don't mind each other.</summary>
public class BuffTypeCoexistCA : BuffTypeBaseCA;
