using Plume;

/// <summary>A cut-in over the battle with the portrait and name of a played skill. Newer ones push the older ones aside.</summary>
public class CutInEffect(CutInEffectCA ca) : TemplateEffect(ca)
{
    private const float PosYTweenTime = 0.16f;

    private Label? _skillName;
    private UISkel? _background;
    private Image? _portrait;
    private string _currentHeadPath = "";

    public new CutInEffectCA ca => (CutInEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        _skillName = templateInstance?.Find(ca.skillNameNodeName)?.Get<Label>();
        _portrait = templateInstance?.Find(ca.headNodeName)?.Get<Image>();
        _background = templateInstance?.Find(ca.bgSkelNodeName)?.Get<UISkel>();
        _background?.LoadDefaultRes();
        templateInstance?.Find("skillNameE")?.Get<UIImg>()?.LoadDefaultRes();
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        Partner.Manager<BattleUIManager>().battleUI?.cutInController?.AddCutIn(this);
    }

    public override void RecyclePrivate()
    {
        ReleaseHead();
        Tweens.Kill(_container);
        base.RecyclePrivate();
    }

    public void SetSkillName(string skillName)
    {
        if (_skillName is not null)
            _skillName.Text = skillName;
    }

    /// <summary>Sets the background's animation for the colour of a card.</summary>
    public void SetBGType(string cardColor) => _background?.SetAction(ActionOf(cardColor), true, true);

    /// <summary>Shows the portrait at a path.</summary>
    public void SetHeadView(string path)
    {
        ReleaseHead();
        if (_portrait is null)
            return;
        _portrait.Sprite = resManager.GetRes<Sprite>(path);
        _currentHeadPath = path;
    }

    /// <summary>Sets the height of the cut-in, optionally with a tween.</summary>
    public void SetPosition(int y, bool isTween)
    {
        Tweens.Kill(_container);
        if (isTween)
            Tweens.MoveLocalY(_container, y, PosYTweenTime);
        else
            _container.LocalPosition = _container.LocalPosition with { y = y };
    }

    private string ActionOf(string cardColor) => cardColor switch
    {
        "Black" => ca.blackAction,
        "Blue" => ca.blueAction,
        "Green" => ca.greenAction,
        "Purple" => ca.purpleAction,
        "Yellow" => ca.yellowAction,
        _ => ca.redAction,
    };

    private void ReleaseHead()
    {
        if (_currentHeadPath != "")
            resManager.UnloadRes(_currentHeadPath, false, _currentHeadPath);
        _currentHeadPath = "";
    }
}

/// <summary>The record of a cut-in: the names of the parts of its template, and the background's animation for each colour of cards.</summary>
public class CutInEffectCA : TemplateEffectCA
{
    [Property("头像节点名称|在预制件中的相对路径")] public string headNodeName = "";
    [Property("技能文本节点名称|在预制件中的相对路径")] public string skillNameNodeName = "";
    [Property("背景Skel节点名称|在预制件中的相对路径")] public string bgSkelNodeName = "";
    [Property("红色背景")] public string redAction = "";
    [Property("绿色背景")] public string greenAction = "";
    [Property("蓝色背景")] public string blueAction = "";
    [Property("黄色背景")] public string yellowAction = "";
    [Property("紫色背景")] public string purpleAction = "";
    [Property("黑色背景")] public string blackAction = "";
}
