namespace QV.Core.Utils;

/// <summary>The algorithm for a record's check code is unknown.</summary>
public sealed class UnknownCheckModeException<T>(CheckMode mode)
    : UnknownCheckModeException($"Unknown CheckMode!(Type:{typeof(T).Name} Mode:{mode})");
