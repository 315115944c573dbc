namespace Plume;

// While the player is led, only the widget that the guide waits for answers.
public partial class LuaBehaviour
{
    public void SetAllGuideFunction(string currFunction, Action callback)
    {
        foreach (var widget in AllCallers())
        {
            widget.CurrFunction = currFunction;
            widget.SetGuideState(true);
            widget.GuideSuccessCallBack = callback;
        }
    }

    public void StopGuide()
    {
        if (!IsGuide)
            return;
        foreach (var widget in AllCallers())
            if (Alive(widget))
                widget.SetGuideState(false);
        IsGuide = false;
    }

    private IEnumerable<UIBase> AllCallers() => _currAllCallBack?.Values.SelectMany(static widgets => widgets) ?? [];
}
