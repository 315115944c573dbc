/// <summary>The records of what happens at a moment of an action.</summary>
public class FrameEventFactory : FactoryBase;
