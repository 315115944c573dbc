using Plume;

/// <summary>Connects the pager on its object with the panel's script.</summary>
public abstract class PageWidget<T> : GridWidget<T> where T : PageController
{
    /// <summary>The event in the names of the drag's callbacks.</summary>
    private readonly string _word;

    private protected PageWidget(string word) => _word = word;

    public abstract string PageViewCallBackName { get; }

    public string PageDragCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, _word);
    public string PageDragCompleteCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, _word + "Complete");
    public string PageDragBeginCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, _word + "Begin");

    internal override string FillName => PageViewCallBackName;

    public void SetPageView(CallParamWithTableAndInt? fill) => SetLuaGrid(fill);

    public void SetPageDragEvent(Action<float>? callback) => Controller.SetPageDragEvent(Guarded(callback));

    public void SetPageDragCompleteEvent(Action<int>? callback) => Controller.SetPageDragCompleteEvent(Guarded(callback));

    public void SetPageDragBeginEvent(Action<float>? callback) => Controller.SetPageDragBeginEvent(Guarded(callback));

    public override void Clear()
    {
        base.Clear();
        Detach();
    }
}
