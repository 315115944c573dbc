/// <summary>The records of: timeline word.</summary>
public class TimelineWordFactory : FactoryBase;
