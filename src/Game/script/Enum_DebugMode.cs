/// <summary>How a run stops for debugging.</summary>
public enum Enum_DebugMode
{
    NONE,
    STEP_THROUGH,
    BREAK_POINT,
}
