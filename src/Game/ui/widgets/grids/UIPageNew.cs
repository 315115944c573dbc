using Plume;

/// <summary>A pager ("NewPage") whose pages have layers with a parallax effect.</summary>
public class UIPageNew() : PageWidget<PageControllerNew>("PageNewDrag")
{
    public PageController pageNewController => Controller;

    public override string PageViewCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "SetPageNew");
}
