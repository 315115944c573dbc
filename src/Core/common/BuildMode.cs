namespace QV.Core.Common;

/// <summary>Debug or release build; part of its file name.</summary>
public enum BuildMode
{
    Debug = 0,
    Release = 1,
}
