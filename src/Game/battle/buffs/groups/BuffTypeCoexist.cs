/// <summary>A group whose buffs exist side by side.</summary>
public class BuffTypeCoexist(BuffTypeCoexistCA ca) : BuffTypeBase(ca);

/// <summary>The record of a group whose buffs exist side by side.</summary>
public class BuffTypeCoexistCA : BuffTypeBaseCA;
