namespace QV.Core.Utils;

/// <summary>A record's check code was asked for in a way that does not exist.</summary>
public sealed class UnknownCheckModeException<T>(CheckMode iMode)
    : UnknownCheckModeException($"Unknown CheckMode!(Type:{typeof(T).Name} Mode:{iMode})");
