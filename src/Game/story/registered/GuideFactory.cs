/// <summary>The records of: guide.</summary>
public class GuideFactory : FactoryBase;
