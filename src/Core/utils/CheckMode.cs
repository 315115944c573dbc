namespace QV.Core.Utils;

/// <summary>The algorithm of a check code.</summary>
public enum CheckMode
{
    Md5 = 0,
}
