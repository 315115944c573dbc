namespace QV.Core.Utils;

/// <summary>How a check code is made.</summary>
public enum CheckMode
{
    Md5 = 0,
}
