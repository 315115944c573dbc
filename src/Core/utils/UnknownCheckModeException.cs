namespace QV.Core.Utils;

/// <summary>The algorithm for a check code is unknown.</summary>
public class UnknownCheckModeException : NotImplementedException
{
    public UnknownCheckModeException(CheckMode mode) : base($"Unknown CheckMode!(Mode:{mode})") { }

    protected UnknownCheckModeException(string message) : base(message) { }
}
