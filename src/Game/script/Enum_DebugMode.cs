/// <summary>How a run stops for whoever looks for faults.</summary>
public enum Enum_DebugMode
{
    NONE,
    STEP_THROUGH,
    BREAK_POINT,
}
