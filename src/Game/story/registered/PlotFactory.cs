/// <summary>The records of: plot.</summary>
public class PlotFactory : FactoryBase;
