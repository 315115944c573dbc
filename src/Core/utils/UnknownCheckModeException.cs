namespace QV.Core.Utils;

/// <summary>A check code was asked for in a way that does not exist.</summary>
public class UnknownCheckModeException : NotImplementedException
{
    public UnknownCheckModeException(CheckMode mode) : base($"Unknown CheckMode!(Mode:{mode})") { }

    protected UnknownCheckModeException(string message) : base(message) { }
}
