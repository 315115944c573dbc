/// <summary>The records of how things look.</summary>
public class ItemViewFactory : FactoryBase;
