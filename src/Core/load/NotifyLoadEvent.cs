namespace QV.Core.Utils;

/// <summary>What happened to a load record.</summary>
public enum NotifyLoadEvent
{
    Add = 0,
    Remove = 1,
    Refresh = 2,
}
