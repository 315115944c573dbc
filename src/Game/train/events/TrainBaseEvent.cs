using Plume;
using static AFKEventFactory;

/// <summary>Something on the road or beside it, with the model that shows it.</summary>
public class TrainBaseEvent(TrainBaseEventCA ca) : Product(ca)
{
    protected static ResManager ResManager => Partner.Manager<ResManager>();
    protected static UIManager _uiManager => Partner.Manager<UIManager>();

    protected string resPath = "";
    protected IResGCKey? gckey;

    public new TrainBaseEventCA ca => (TrainBaseEventCA)base.ca;

    /// <summary>The parent of the model, at the event's position.</summary>
    public SceneObject? View { get; protected set; }

    public Animator? Anim { get; protected set; }

    public TrainEventAnimCtrl? AnimCtrl { get; set; }

    public TrainEventState CurrEventState => (TrainEventState)(AnimCtrl?.CurrFsm?.CurrStateType ?? 0);

    public override void Init()
    {
        base.Init();
        AnimCtrl = new(this);
        AnimCtrl.Init();
        gckey = new GCKeyStruct(this, true);
        OEF.Instance.Add(this, InnerUpdate);
    }

    /// <summary>Creates the model on the first call, and shows it.</summary>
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
            listed.Drop();
        }
        base.Destroy();
    }

    protected SceneObject MakeModel(string path, IResGCKey? key) =>
        ResManager.GetRes<Template>(path, key)?.Instantiate(View) ?? throw new KeyNotFoundException($"There is no template '{path}'.");

    /// <summary>Adds a model to the view, scaled as the record says.</summary>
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
    [Unexported, Translated("事件名称")] public string name = "";
    [Unexported, TranslatedText("事件描述")] public string eventDescribe = "";
    [Unexported, Property("事件显示路径", For = $"{Fight},{Spot},{Pollution}")] public string ModePath = "";
    [Obsolete, Unexported, Picture("地图显示图标", "100|100", For = $"{Pollution},{Dungeon}")] public string MapIconPath = "";
    [Obsolete, Unexported, Picture("事件显示头像", "100|100", For = Spot)] public string eventHeadPath = "";
    [Obsolete, Unexported, Property("是否主线", For = Fight)] public bool isMain;
    [Obsolete, Property("事件等级|主线任务生成的事件的关卡读取该等级", For = Fight)] public int level;
    [Reference<TagFactory>("怪物类型", For = Fight)] public FactoryOrder tag = new();
    [Obsolete, Reference<TagFactory>("功能类型", For = Fight)] public FactoryOrder tagUse = new();
    [Obsolete, Unexported, Property("y轴角度", For = Fight)] public int yAngle;

    /// <summary>Whether the train brakes on its way there; otherwise it stops all at once.</summary>
    [Unexported, Property("是否减速", For = Fight, Otherwise = true)] public bool isDeceleration;

    [Obsolete, Unexported, Property("列车减速缓冲距离", For = Fight)] public int disEvent = 40;
    [Unexported, Property("模型大小")] public double modelScale = 0.6;

    /// <summary>The offset of the model along the rails.</summary>
    [Unexported, Property("沿着铁轨偏移")] public double modelOffset = 3;

    [Unexported, Property("是否相机追踪", For = Fight)] public bool isCamera;
    [Obsolete, Property("是否完成后开车", For = Fight)] public bool isDrive;

    /// <summary>The train doesn't stop for it.</summary>
    [Property("是否自动事件", For = Fight)] public bool isAuto;

    [Reference<LevelFactory>("关卡id", For = $"{Fight},{Spot},{Pollution}")] public FactoryOrder levelId = new();
    [Unexported, Property("是否触发动画", For = Fight)] public bool isPlay;
    [Unexported, Property("动画屏蔽操作", For = Fight)] public bool isUnClick;
    [Unexported, Property("触发动画名称", For = Fight)] public string animNamePlay = "move";
    [Unexported, Property("触发动画距离", For = Fight)] public double disAnim = 40;
    [Unexported, Property("待机动画名称", For = Fight)] public string animNameStand = "stand";
    [Obsolete, Reference<ListFactory>("奖励列表id", For = Reward)] public FactoryOrder rewardId = new();
    [Obsolete, Property("是否固定掉落|勾选后，直接掉落宝箱内容的所有奖励", For = Box)] public bool isFixedBox;
    [Obsolete, Property("奖励次数最小值", For = Box)] public int boxRewardMin = 1;
    [Obsolete, Property("奖励次数最大值", For = Box)] public int boxRewardMax = 5;
    [Obsolete, Reference<ListFactory>("保底奖励id", For = Box)] public FactoryOrder boxRewardId = new();

    /// <summary>Afterwards the train is moved on by <see cref="disMove"/>.</summary>
    [Property("是否需要移动位置 ", For = Fight)] public bool isMove;

    [Property("移动到的距离", For = Fight)] public double disMove = 40;

    [Unexported]
    [WithoutField("是否触发剧情 ", "isStoryStart", Enum_System.PropertyType.Bool)]
    [Obsolete, Reference<ParagraphFactory>("剧情段落id", For = Fight)] public FactoryOrder paragraphId = new();

    [Unexported, Property("是否切换BGM ", For = Fight)] public bool isBgm = true;
    [Unexported, Reference<SoundFactory>("bgm的id", For = Fight)] public FactoryOrder bgmId = new();
    [Obsolete, Unexported, Property("污染指数|0-12，影响主界面轮盘ui的显示", For = Fight)] public double difficultyIndex = 3;
    [Obsolete, Unexported, Picture("提示角色头像", "130|130", For = Fight)] public string facePath = "";
    [Obsolete, Unexported, Reference("遇敌提示文本id", "TextFactory", For = Fight)] public FactoryOrder levelTextId = new();

    [Heading("失败后相关配置")]
    [Obsolete, Property("是否可继续挑战 ", For = Fight)] public bool isBattleAgain;

    [Obsolete, Unexported, Reference("失败提示文本id", "TextFactory", For = Fight)] public FactoryOrder loseTextId = new();
    [Obsolete, Property("失败是否减少耐久 ", For = Fight)] public bool isReduceDurable = true;
    [Obsolete, Property("减少耐久最小", For = Fight)] public int reduceDurableMin = 500;
    [Obsolete, Property("减少耐久最大", For = Fight)] public int reduceDurableMax = 500;
    [Obsolete, Property("失败是否减少金币 ", For = Fight)] public bool isReduceGold;
    [Obsolete, Property("减少金币最小", For = Fight)] public int reduceGoldMin = 500;
    [Obsolete, Property("减少金币最大", For = Fight)] public int reduceGoldMax = 1000;
    [Obsolete, Property("失败是否减少货物 ", For = Fight)] public bool isReduceGoods;
    [Obsolete, Property("减少种类最小", For = Fight)] public int reduceGoodsTypeMin = 1;
    [Obsolete, Property("减少种类最大", For = Fight)] public int reduceGoodsTypeMax = 3;
    [Obsolete, Property("减少比例最小", For = Fight)] public double reduceGoodsRatioMin = 0.1;
    [Obsolete, Property("减少比例最大", For = Fight)] public double reduceGoodsRatioMax = 0.2;

    [Heading("大世界污染", For = Fight)]
    [Obsolete, Property("污染减少值", For = $"{Fight},{PlacedKinds}")] public double polluteReduce;

    /// <summary>Whether the UI above the model is shown from the start. At a place beside the road scripts decide.</summary>
    [Unexported, Property("是否显示UI ", For = Box, Otherwise = true)] public bool isShowUI;

    [Unexported, Property("触发显示的距离", For = Box)] public double disShowUI = 400;
    [Unexported, Property("左右偏移最小值", For = Box)] public double hOffsetMin = 10;
    [Unexported, Property("左右偏移最大值", For = Box)] public double hOffsetMax = 20;
    [Unexported, Property("前后偏移最小值", For = Box)] public double vOffsetMin = 10;
    [Unexported, Property("前后偏移最大值", For = Box)] public double vOffsetMax = 20;
    [Unexported, Property("点击范围", For = $"{Box},{PlacedKinds}")] public int getBoxDis = 250;
    [Obsolete, Unexported, Property("边框尺寸x值", For = $"{Box},{PlacedKinds}")] public double boundsSizeX = 1;
    [Obsolete, Unexported, Property("边框尺寸y值", For = $"{Box},{PlacedKinds}")] public double boundsSizeY = 1;
    [Obsolete, Unexported, Property("边框尺寸z值", For = $"{Box},{PlacedKinds}")] public double boundsSizeZ = 1;
    [Obsolete, Unexported, Property("边框中心x值", For = $"{Box},{PlacedKinds}")] public double boundsCenterX = 1;
    [Obsolete, Unexported, Property("边框中心y值", For = $"{Box},{PlacedKinds}")] public double boundsCenterY = 1;
    [Obsolete, Unexported, Property("边框中心z值", For = $"{Box},{PlacedKinds}")] public double boundsCenterZ = 1;
    [Obsolete, Unexported, Property("是否有点击UI", For = $"{Spot},{Pollution}")] public bool isClickUI = true;
    [Obsolete, Property("完成是否删除", For = PlacedKinds)] public bool isClear = true;
    [Obsolete, Property("最大挑战次数", For = Dungeon)] public int countMax = 3;
    [Obsolete, Property("最多生成个数", For = Dungeon)] public int totalBirth = 3;

    [Heading("花钱买路配置(人型有效)")]
    [Obsolete, Property("买路金币系数|人型生物有效", For = Fight)] public double buyRatio = 2;

    [Heading("诱饵配置(树形有效)")]
    [Obsolete, Property("诱饵系数|树形生物有效", For = Fight)] public double decoyRatio = 3;
}
