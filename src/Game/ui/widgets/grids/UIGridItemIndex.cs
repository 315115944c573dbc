namespace Plume;

/// <summary>The item that a grid's cell shows.</summary>
public class UIGridItemIndex : UIBase
{
    /// <summary>The cell's view table.</summary>
    public ScriptTable? element;

    /// <summary>The item's index, from 0.</summary>
    public int Index;
}
