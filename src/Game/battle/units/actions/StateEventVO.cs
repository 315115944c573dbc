/// <summary>A frame event, its frame and its position.</summary>
public record struct StateEventVO(FrameEventBase frameEvent, double triggerFrame, long x_SN, long y_SN);
