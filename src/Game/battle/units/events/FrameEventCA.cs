/// <summary>The record of a frame event.</summary>
public class FrameEventCA : CABase
{
    [Reference<BuffFactory>("buff", "BUFF树", For = FrameEventFactory.Giving)] public FactoryOrder buffId = new();
}
