namespace tarn.home;

/// <summary>Somebody in the coaches.</summary>
public partial class HomeCharacter(HomeCharacterCA ca) : Product(ca)
{
    private HomeManager? _homeManager;

    /// <summary>Tells those of one list apart.</summary>
    public int id;

    /// <summary>Pieces that a path may lead through: those at its start and at its end.</summary>
    public HomeFurniture? safeFurniture1, safeFurniture2;

    /// <summary>Its bubble was touched.</summary>
    public bool IsChatClick;
    public bool IsChat;
    public int RoomIdx;
    public bool isStop;

    /// <summary>Goes with the next step.</summary>
    public bool needRecycle;

    /// <summary>Whom it is occupied with.</summary>
    public HomeCharacter? targetCharacter;
    public SceneObject? view;
    public enHomeProType pro;
    public bool isReceptionist;

    /// <summary>On the way to where the player pointed.</summary>
    public bool inClickNav;
    public bool queueTurnToSelf, queueInteractive;

    public new HomeCharacterCA ca => (HomeCharacterCA)base.ca;

    internal HomeManager Home => _homeManager!;

    public override void InitParams()
    {
        base.InitParams();
        _homeManager = (HomeManager)CBus.Instance.GetManager("HomeManager")!;
        isReceptionist = false;
        view = new SceneObject(ca.idCN, Alive(_homeManager.homeTran) ? _homeManager.homeTran : null);
        OEF.Instance.AddUnscalable(this, Update);
        MakeParts();
        CreateParts(view);
        InitParts();
        PostInitParts();
    }

    public virtual void Update()
    {
        if (needRecycle)
        {
            Recycle();
            return;
        }
        if (isStop)
            return;
        for (var index = _parts.Length - 1; index >= 0; index--)
            _parts[index]?.OnUpdate();
    }

    /// <summary>Follows the behaviour that its record names.</summary>
    public void ResetAIPart() => aiPart?.Play(pro == enHomeProType.trainman ? ca.trainmanTree : ca.aiTree);

    public void SetLayer(int idx)
    {
        animePart?.SetLayer(idx);
        effectPart?.SetLayer(idx);
    }

    public void AddFlag(string flag, int n) => flagPart?.AddFlag(flag, n);

    public int GetFlag(string flag) => flagPart?.GetFlag(flag) ?? 0;

    public bool CheckSleepRemainTimeShow() => IsIn(enCharacterStates.work);

    public bool IsIn(enCharacterStates state) => stateMachine?.curState?.staType == state;

    public override void RecyclePrivate()
    {
        if (_curTile is not null)
            _curTile.homeCharacter = null;
        for (var index = _parts.Length - 1; index >= 0; index--)
        {
            _parts[index]?.OnDestroy();
            _parts[index] = null;
        }
        if (Alive(view))
            view.Destroy();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.ReleaseGCKey(this);
        (currentAtlasPath, atlas) = ("", null);
        base.Destroy();
    }
}
