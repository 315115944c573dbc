/// <summary>The records of: frame event.</summary>
public class FrameEventFactory : FactoryBase;
