using Plume;

/// <summary>Something on the road or beside it, with the model that shows it.</summary>
public class TrainBaseEvent(TrainBaseEventCA ca) : Product(ca)
{
    protected ResManager ResManager = null!;
    protected UIManager _uiManager = null!;
    protected string resPath = "";
    protected IResGCKey? gckey;

    public new TrainBaseEventCA ca => (TrainBaseEventCA)base.ca;

    /// <summary>Holds the model, and stands where the event is.</summary>
    public SceneObject? View { get; protected set; }

    public Animator? Anim { get; protected set; }

    public TrainEventAnimCtrl? AnimCtrl { get; set; }

    public TrainEventState CurrEventState => (TrainEventState)(AnimCtrl?.CurrFsm?.CurrStateType ?? 0);

    public override void Init()
    {
        base.Init();
        ResManager = Partner.Manager<ResManager>();
        _uiManager = Partner.Manager<UIManager>();
        AnimCtrl = new(this);
        AnimCtrl.Init();
        gckey = new GCKeyStruct(this, true);
        OEF.Instance.Add(this, InnerUpdate);
    }

    /// <summary>Shows the model; it is made once.</summary>
    public virtual void LoadRes()
    {
        if (Alive(View))
        {
            View.SetActive(true);
            return;
        }
        View = new SceneObject("model");
        resPath = ca.ModePath;
        var model = Place(MakeModel(resPath, gckey));
        if (ca.isPlay)
            Animate(model);
    }

    public virtual void UnLoadRes()
    {
        if (Alive(View))
            View.SetActive(false);
    }

    public virtual void InnerUpdate() => AnimCtrl?.OnUpdate();

    public virtual SceneObject? GetTran() => View;

    public SceneObject? GetView() => View;

    /// <summary>The model itself.</summary>
    public SceneObject? GetChild() => View?.Child(0);

    public void ChangeState(TrainEventState state)
    {
        if (ca.isPlay)
            AnimCtrl?.ChangeState(state, false);
        else
            Log.Error($"{ca.id}:{state}这个状态不播");
    }

    public override void Destroy()
    {
        if (resPath != "")
            ResManager.UnloadRes(resPath, true, gckey);
        resPath = "";
        AnimCtrl?.Destroy();
        AnimCtrl = null;
        if (Alive(View))
            View.DestroyNow();
        (View, Anim) = (null, null);
        OEF.Instance.Remove(this);
        if (node is { } listed)
        {
            node = null;
            listed.Remove(false, true);
        }
        base.Destroy();
    }

    protected SceneObject MakeModel(string path, IResGCKey? key) =>
        ResManager.GetRes<Template>(path, key)?.Instantiate(View) ?? throw new KeyNotFoundException($"There is no template '{path}'.");

    /// <summary>Puts a model into the view, as large as the record says.</summary>
    protected SceneObject Place(SceneObject model)
    {
        model.SetParent(View, keepWorld: false);
        model.LocalPosition = Vector3.Zero;
        model.LocalRotation = Quaternion.Identity;
        model.LocalScale = Vector3.One;
        model.Name = "event";
        var scale = (float)ca.modelScale;
        (View!.LocalRotation, View.LocalScale) = (Quaternion.Identity, new(scale, scale, scale));
        return model;
    }

    protected void Animate(SceneObject model)
    {
        Anim = model.GetOrAdd<Animator>();
        Anim.Enabled = true;
        AnimCtrl?.SetAnimator(Anim);
    }
}

/// <summary>Something that the train meets on its way. Each kind uses a part of this.</summary>
public class TrainBaseEventCA : CABase
{
    public string name = "";
    public string eventDescribe = "";
    public string ModePath = "";
    public string MapIconPath = "";
    public string eventHeadPath = "";
    public bool isMain;
    public int level;
    public FactoryOrder tag = new();
    public FactoryOrder tagUse = new();
    public int yAngle;
    public int disEvent;
    public double modelScale = 0.6;

    /// <summary>How far along the rails the model stands beyond its place.</summary>
    public double modelOffset = 3;

    public bool isPlay;

    /// <summary>The train doesn't stop for it.</summary>
    public bool isAuto;

    public string animNamePlay = "";
    public double disAnim;
    public string animNameStand = "";

    /// <summary>The train brakes for it.</summary>
    public bool isDeceleration;

    /// <summary>Afterwards the train stands <see cref="disMove"/> farther on.</summary>
    public bool isMove;

    public double disMove;
    public bool isDrive;
    public bool isCamera;
    public bool isUnClick;
    public FactoryOrder rewardId = new();
    public bool isFixedBox;
    public int boxRewardMin, boxRewardMax;
    public FactoryOrder boxRewardId = new();
    public FactoryOrder paragraphId = new();
    public bool isBgm;
    public FactoryOrder bgmId = new();
    public double difficultyIndex;
    public string facePath = "";
    public FactoryOrder levelTextId = new();
    public bool isShowUI;
    public double disShowUI;
    public double hOffsetMin, hOffsetMax, vOffsetMin, vOffsetMax;
    public bool isBattleAgain;
    public FactoryOrder loseTextId = new();
    public bool isReduceDurable;
    public int reduceDurableMin, reduceDurableMax;
    public bool isReduceGold;
    public int reduceGoldMin, reduceGoldMax;
    public bool isReduceGoods;
    public int reduceGoodsTypeMin, reduceGoodsTypeMax;
    public double reduceGoodsRatioMin, reduceGoodsRatioMax;
    public double polluteReduce;
    public int getBoxDis;
    public FactoryOrder levelId = new();
    public bool isClickUI;
    public bool isClear;
    public int countMax;
    public int totalBirth;
    public double buyRatio;
    public double decoyRatio;
    public double boundsSizeX, boundsSizeY, boundsSizeZ;
    public double boundsCenterX, boundsCenterY, boundsCenterZ;
}
