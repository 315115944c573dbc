namespace tarn.home;

public partial class HomeFurnitureViewPart
{
    private readonly List<Animator> _animators = [];
    private Action? _animatorCompleteCallBack;
    private SceneObject? _viewChildCreature;

    public string childCreatureName = "Creatures";
    public List<HomeCreature> lstCreatures = [];

    /// <summary>The skin's state that was played last; −1 before the first.</summary>
    public int animationState = -1;

    /// <summary>Whether a caller waits for the animation's end.</summary>
    public bool IsPlayAnimator;
    public Animator? curAnimator;
    public string curAniName = "";

    /// <summary>The parent of its creatures; null until there is one.</summary>
    internal SceneObject? CreatureHolder => _viewChildCreature;

    public bool SetFurnitureTL(string tlPath)
    {
        if (viewList.Count == 0)
            return false;
        if (viewList[0].GetBelow<TimelineDirector>(includeInactive: true) is { } director)
        {
            director.Source = Resources.GetRes<Template>(tlPath, master);
            director.Play();
        }
        return true;
    }

    public bool SetFurnitureEffectVisible(bool isVisible)
    {
        if (viewList.Count == 0)
            return false;
        viewList[0].Find("Effect_Group")?.SetActive(isVisible);
        return true;
    }

    /// <summary>Runs the callback when the animation has ended.</summary>
    public void Update()
    {
        if (!IsPlayAnimator || !Alive(curAnimator) || curAnimator.NormalizedTime < 1 || curAnimator.StateName != curAniName)
            return;
        IsPlayAnimator = false;
        var callBack = _animatorCompleteCallBack;
        _animatorCompleteCallBack = null;
        callBack?.Invoke();
    }

    public void PlayAnimation(string name, float time)
    {
        if (!isLoaded || string.IsNullOrEmpty(name))
            return;
        foreach (var animator in _animators)
            if (animator.Has(name))
            {
                (curAnimator, curAniName) = (animator, name);
                animator.PlayFromStart(name, time);
            }
    }

    public void PlayAnimationByState(int state, float time)
    {
        if (curCA is not { animationList.Count: > 0 } skin)
            return;
        animationState = state < 0 || state >= skin.animationList.Count ? 0 : state;
        PlayAnimation(skin.animationList[animationState].animationName, time);
    }

    public void PlayAnimationWithCallBackByState(int state, float time, Action? callBack)
    {
        PlayAnimationByState(state, time);
        (_animatorCompleteCallBack, IsPlayAnimator) = (callBack, true);
    }

    public void LoadViewCreature()
    {
        if (!Alive(_viewChildCreature))
            _viewChildCreature = new SceneObject(childCreatureName, master!.view);
    }

    public void RemoveAllCreature()
    {
        lstCreatures.ForEach(creature => creature.Recycle());
        lstCreatures.Clear();
    }

    public void RemoveCreatureByIndex(int index)
    {
        if (index != -1)
            RemoveLast(creature => creature.Index == index);
    }

    public void RemoveCreatureById(int id) => RemoveLast(creature => creature.ca.id == id);

    private void RemoveLast(Predicate<HomeCreature> fits)
    {
        var place = lstCreatures.FindLastIndex(fits);
        if (place < 0)
            return;
        lstCreatures[place].Recycle();
        lstCreatures.RemoveAt(place);
    }
}
