/// <summary>The records of how units look.</summary>
public class UnitViewFactory : FactoryBase;
