using Plume;

/// <summary>A pager ("NewPage") whose pages have layers that move against each other.</summary>
public class UIPageNew() : PageWidget<PageControllerNew>("PageNewDrag")
{
    public PageController pageNewController => Controller;

    public override string PageViewCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "SetPageNew");
}
