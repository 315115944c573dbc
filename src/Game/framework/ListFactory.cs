/// <summary>The records of lists that waves draw their foes from.</summary>
public class ListFactory : FactoryBase;
