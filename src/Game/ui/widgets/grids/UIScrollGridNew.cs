namespace Plume;

/// <summary>A long list or grid ("NewScrollGrid") that fills all visible cells again with every new line.</summary>
public class UIScrollGridNew : GridWidget<GridControllerNew>
{
    /// <summary>The cells are tabs.</summary>
    public bool IsTab;

    public GridControllerNew gridController => Controller;

    public string CallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "SetGrid");
    public string TabCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "Tab");

    internal override string FillName => CallBackName;

    /// <summary>Enables or disables scrolling.</summary>
    public void SetEnable(bool isEnable) => SetScrolling(isEnable);

    public override void Clear()
    {
        base.Clear();
        Detach();
    }
}
