/// <summary>The records of: item view.</summary>
public class ItemViewFactory : FactoryBase;
