using Plume;

/// <summary>Lists the zones on the lane. Its button shows what they do.</summary>
public class BattleUIEnvironment
{
    private static EventManager Events => Partner.Manager<EventManager>();

    private const string Appearing = "DesItemShow";
    private const string Leaving = "DesItemDisappear";
    private const string New = "DesItemNew";

    /// <summary>How many zones there are of each kind.</summary>
    public Dictionary<int, int> envDic = [];

    public List<envFVO> usingEnvList = [];
    public List<envFVO> waittingEnvList = [];

    /// <summary>The descriptions are open.</summary>
    public bool isDesShow;

    /// <summary>Scripts that guide the player may lock the button.</summary>
    public bool isActiveEnvBtn;

    public SceneObject go = null!;

    private SceneObject _iconParent = null!;
    private SceneObject _descriptionParent = null!;
    private SceneObject _iconTemplate = null!;
    private SceneObject _descriptionTemplate = null!;

    public void Init(SceneObject transform)
    {
        go = transform;
        _iconParent = go.Part("IconList");
        _descriptionParent = go.Part("DesList");
        _iconTemplate = go.Part("Icon");
        _descriptionTemplate = go.Part("DesItem");
        _descriptionParent.SetActive(true);
        _iconParent.Find("Btn_Click")?.Get<UIBtn>()?.SetClickFunction(onClickBtnIcon);
        isDesShow = false;
        isActiveEnvBtn = true;
        Events.AddListener<int, bool>(Enum_Event.OnEnvTrigger, OnEnvTrigger);
        go.SetActive(false);
    }

    public void Destroy()
    {
        Events.RemoveListenersOf(this);
        foreach (var entry in usingEnvList.Concat(waittingEnvList))
        {
            entry.iconGo.Destroy();
            entry.desGo.Destroy();
        }
        usingEnvList.Clear();
        waittingEnvList.Clear();
        envDic.Clear();
    }

    public void onClickBtnIcon(UIBtn button, string param)
    {
        if (!isActiveEnvBtn)
            return;
        isDesShow = !isDesShow;
        foreach (var entry in usingEnvList)
            entry.Play(isDesShow ? Appearing : Leaving);
    }

    // Zones of one kind share an entry.
    private void OnEnvTrigger(int zoneId, bool isShow)
    {
        if (CBus.Instance.GetCA(zoneId) is not EnvironmentBaseCA { isTipTrigger: true } ca)
            return;
        var count = envDic.GetValueOrDefault(zoneId);
        if (count == 0 && isShow)
            Add(ca);
        envDic[zoneId] = isShow ? count + 1 : Math.Max(0, count - 1);
        if (!isShow && envDic[zoneId] == 0)
            Remove(zoneId);
    }

    private void Add(EnvironmentBaseCA ca)
    {
        if (usingEnvList.Count == 0)
            go.SetActive(true);
        var entry = TakeEntry();
        entry.envId = ca.id;
        entry.iconGo.SetActive(true);
        entry.desGo.SetActive(true);
        if (!isDesShow)
            entry.desGo.GetOrAdd<CanvasGroup>().Alpha = 0;
        // While the descriptions are closed, a new one has an animation of its own.
        entry.Play(isDesShow ? Appearing : New);
        usingEnvList.Add(entry);
        entry.iconGo.Get<UIImg>()?.SetSprite(ca.environIconPath);
        entry.desGo.Find("icon")?.Get<UIImg>()?.SetSprite(ca.environIconPath);
        entry.desGo.Find("Name")?.Get<UITxt>()?.SetText(ca.environName);
        entry.desGo.Find("DesGroup/Txt")?.Get<UITxt>()?.SetText(ca.environDetail);
    }

    private void Remove(int envId)
    {
        if (usingEnvList.FindLast(entry => entry.envId == envId) is not { } entry)
            return;
        usingEnvList.Remove(entry);
        waittingEnvList.Add(entry);
        entry.iconGo.SetActive(false);
        go.SetActive(usingEnvList.Count > 0);
        isDesShow &= go.ActiveSelf;
        if (isDesShow)
            entry.Play(Leaving);
        else
            // The next zone would show the rest of their animation.
            waittingEnvList.ForEach(static gone => gone.desGo.SetActive(false));
    }

    private envFVO TakeEntry()
    {
        if (waittingEnvList.Count > 0)
        {
            var known = waittingEnvList[^1];
            waittingEnvList.RemoveAt(waittingEnvList.Count - 1);
            return known;
        }
        return new() { iconGo = Copy(_iconTemplate, _iconParent), desGo = Copy(_descriptionTemplate, _descriptionParent) };
    }

    private static SceneObject Copy(SceneObject template, SceneObject parent)
    {
        var copy = template.Clone(parent);
        copy.LocalScale = Vector3.One;
        copy.SetActive(true);
        return copy;
    }

    /// <summary>The icon and the description for one kind of zone.</summary>
    public class envFVO
    {
        public int envId;
        public SceneObject iconGo = null!;
        public SceneObject desGo = null!;

        internal void Play(string state) => desGo.Get<Animator>()?.PlayFromStart(state);
    }
}
