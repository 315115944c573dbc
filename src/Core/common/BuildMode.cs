namespace QV.Core.Common;

/// <summary>Whom a build is made for; part of its file name.</summary>
public enum BuildMode
{
    Debug = 0,
    Release = 1,
}
