/// <summary>The records of cards.</summary>
public class CardFactory : FactoryBase;
