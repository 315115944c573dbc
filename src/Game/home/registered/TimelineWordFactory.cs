/// <summary>The records of words in staged scenes.</summary>
public class TimelineWordFactory : FactoryBase;
