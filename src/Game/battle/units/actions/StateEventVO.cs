/// <summary>A frame event, when it is due, and where.</summary>
public record struct StateEventVO(FrameEventBase frameEvent, double triggerFrame, long x_SN, long y_SN);
