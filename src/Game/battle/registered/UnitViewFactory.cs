/// <summary>The records of: unit view.</summary>
public class UnitViewFactory : FactoryBase;
