/// <summary>The records of: adv character.</summary>
public class AdvCharacterFactory : FactoryBase;
