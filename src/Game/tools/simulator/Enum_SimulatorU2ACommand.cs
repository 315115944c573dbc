/// <summary>The commands that the game sends to the desktop editor.</summary>
public static class Enum_SimulatorU2ACommand
{
    public const string ALERT = "Alert";
    public const string ECHO = "Echo";
    public const string LOG_FILE = "LogFile";
}
