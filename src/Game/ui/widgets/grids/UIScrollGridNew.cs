namespace Plume;

/// <summary>A long list or grid ("NewScrollGrid") that fills its whole window anew with every line.</summary>
public class UIScrollGridNew : GridWidget<GridControllerNew>
{
    /// <summary>The cells are tabs.</summary>
    public bool IsTab;

    public GridControllerNew gridController => Controller;

    public string CallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "SetGrid");
    public string TabCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "Tab");

    internal override string FillName => CallBackName;

    /// <summary>Lets the player scroll, or not.</summary>
    public void SetEnable(bool isEnable) => SetScrolling(isEnable);

    public override void Clear()
    {
        base.Clear();
        Detach();
    }
}
