/// <summary>The record of a buff for whoever acts.</summary>
public class FrameEventAddBuffToSelfCA : FrameEventCA;
