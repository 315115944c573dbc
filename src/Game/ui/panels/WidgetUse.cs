namespace Plume;

/// <summary>What a panel does with the widgets of a prefix.</summary>
[Flags]
internal enum WidgetUse
{
    Bind = 1,
    Load = 2,
    Release = 4,
    Clear = 8,
    All = Bind | Load | Release | Clear,
}
