/// <summary>The records of: adv event.</summary>
public class AdvEventFactory : FactoryBase;
