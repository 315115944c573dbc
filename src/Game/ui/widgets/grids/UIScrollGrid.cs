namespace Plume;

/// <summary>A long list or grid ("ScrollGrid") whose cells the panel's script fills.</summary>
public class UIScrollGrid : GridWidget<GridController>
{
    /// <summary>The cells are tabs.</summary>
    public bool IsTab;

    public GridController gridController => Controller;

    public string CallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "SetGrid");
    public string TabCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "Tab");

    internal override string FillName => CallBackName;

    /// <summary>Enables or disables scrolling.</summary>
    public void SetEnable(bool isEnable) => SetScrolling(isEnable);
}
