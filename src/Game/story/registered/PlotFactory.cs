/// <summary>The records of stories.</summary>
public class PlotFactory : FactoryBase;
