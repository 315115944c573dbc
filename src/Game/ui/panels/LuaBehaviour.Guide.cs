namespace Plume;

// During a guide, only the widget that it waits for reacts.
public partial class LuaBehaviour
{
    public void SetAllGuideFunction(string callbackName, Action callback)
    {
        foreach (var widget in AllCallers())
        {
            widget.CurrFunction = callbackName;
            widget.SetGuideState(true);
            widget.GuideSuccessCallBack = callback;
        }
    }

    public void StopGuide()
    {
        if (!IsGuide)
            return;
        foreach (var widget in AllCallers())
            widget.SetGuideState(false);
        IsGuide = false;
    }

    private IEnumerable<UIBase> AllCallers() => _widgetsByCallback?.Values.SelectMany(static widgets => widgets).Where(static widget => Alive(widget)) ?? [];
}
