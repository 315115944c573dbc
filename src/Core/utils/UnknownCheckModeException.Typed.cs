namespace QV.Core.Utils;

/// <summary>The same for a record of a type.</summary>
public sealed class UnknownCheckModeException<T>(CheckMode iMode)
    : UnknownCheckModeException($"Unknown CheckMode!(Type:{typeof(T).Name} Mode:{iMode})");
