namespace Plume;

/// <summary>What a panel does with a widget that its name marks.</summary>
[Flags]
internal enum WidgetUse
{
    Bind = 1,
    Load = 2,
    Release = 4,
    Clear = 8,
    All = Bind | Load | Release | Clear,
}
