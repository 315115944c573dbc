using Plume;

/// <summary>A pager ("Page") whose pages the panel's script fills.</summary>
public class UIPage() : PageWidget<PageController>("PageDrag")
{
    public PageController pageController => Controller;

    public override string PageViewCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "SetPage");
}
