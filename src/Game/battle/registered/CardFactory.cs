/// <summary>The records of: card.</summary>
public class CardFactory : FactoryBase;
