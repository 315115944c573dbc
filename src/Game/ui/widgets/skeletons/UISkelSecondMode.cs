namespace Plume;

/// <summary>A figure ("SkelSecondMode") with a template of its own, which also contains its effects.</summary>
public class UISkelSecondMode : UISkelAnimation
{
    private SceneObject? _templateInstance;
    private int _templateSortingOrder;

    /// <summary>Shows the figure of another template, whose first child it is. An empty path shows none.</summary>
    public void SetTemplate(string path)
    {
        Init();
        if (_resManager is null)
            return;
        picture?.Destroy();
        picture = null;
        _templateInstance?.Destroy();
        _templateInstance = null;
        _skeletonAnimation = null;
        _currentResPath = path;
        if (LoadWidgetRes<Template>(path) is not { } template)
            return;
        _templateInstance = template.Instantiate(Owner);
        _templateInstance.LocalPosition = default;
        Take(_templateInstance.Child(0)?.Get<SkeletonRenderer>());
        SetQuadMat(quadShaderPath);
        _isSkelChanged = true;
        if (_templateSortingOrder >= 1)
            SortAll();
    }

    public override void SetOrder(int order)
    {
        Init();
        _templateSortingOrder = order + BaseOrder;
        if (_skeletonAnimation is not null)
            SortAll();
    }

    /// <summary>Shows or hides the figure's effects: the object with the figure's name and "_effect".</summary>
    public void SetActiveAllEffects(bool isActive)
    {
        if (Owner.Child(Owner.ChildCount - 1) is { } last && last.Child(0) is { } figure)
            last.Find(figure.Name + "_effect")?.SetActive(isActive);
    }

    public override void LoadDefaultRes()
    {
        SetTemplate(resPath);
        base.LoadDefaultRes();
    }

    public override void ReleaseRes()
    {
        SetTemplate("");
        base.ReleaseRes();
    }

    private void SortAll()
    {
        Sort(_templateSortingOrder);
        for (var index = 1; index < _templateInstance!.ChildCount; index++)
            if (_templateInstance.Children[index].Get<SortingGroup>() is { } group)
                group.SortingOrder = _templateSortingOrder;
    }
}
