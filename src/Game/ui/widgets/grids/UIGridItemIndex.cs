namespace Plume;

/// <summary>What a cell of a grid shows now.</summary>
public class UIGridItemIndex : UIBase
{
    /// <summary>The cell's view table.</summary>
    public ScriptTable? element;

    /// <summary>The item's number, from 0.</summary>
    public int Index;
}
