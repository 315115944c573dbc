using tarn.home.state;

namespace tarn.home;

/// <summary>A character in the coaches: of the crew, a guest or an animal.</summary>
public partial class HomeCharacter(HomeCharacterCA ca) : Product(ca)
{
    private static HomeManager HomeManager => Partner.Manager<HomeManager>();

    /// <summary>Unique within the list that holds the character.</summary>
    public int id;

    /// <summary>Pieces that a path may lead through: those at its start and at its destination.</summary>
    public HomeFurniture? safeFurniture1, safeFurniture2;

    /// <summary>Whether the player has touched its bubble.</summary>
    public bool IsChatClick;
    public bool IsChat;
    public int RoomIdx;
    public bool isStop;

    /// <summary>Whether it is recycled in the next step.</summary>
    public bool needRecycle;

    /// <summary>The character that this one deals with, such as its partner in a talk.</summary>
    public HomeCharacter? targetCharacter;
    public SceneObject? view;
    public enHomeProType pro;
    public bool isReceptionist;

    /// <summary>Whether it is walking to where the player clicked.</summary>
    public bool inClickNav;
    public bool queueTurnToSelf, queueInteractive;

    /// <summary>Whether the player has sent it somewhere, so that no other character may call it away.</summary>
    internal bool IsSent => inClickNav || workPart is { HasOrder: true };

    public new HomeCharacterCA ca => (HomeCharacterCA)base.ca;

    internal HomeManager Home => HomeManager;

    public override void InitParams()
    {
        base.InitParams();
        isReceptionist = false;
        view = new SceneObject(ca.idCN, Alive(HomeManager.homeTran) ? HomeManager.homeTran : null);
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

    /// <summary>Ends the current activity, releases everything it held, and runs the next one once the character has got up.</summary>
    internal void Begin(Action? next = null)
    {
        aiPart?.Stop();
        movePart?.Stop();
        workPart?.WorkOver();
        talkPart?.HideBubble();
        inClickNav = false;
        // A lifted character goes on when it is put down.
        if (next is not null && IsIn(enCharacterStates.pick))
            return;
        var seat = (stateMachine?.curState as WorkState)?.homeFurniture;
        stateMachine?.GotoState(enCharacterStates.idle, seat, true, next);
        if (seat is null)
            next?.Invoke();
    }

    /// <summary>Plays the behaviour from its record.</summary>
    public void ResetAIPart() => aiPart?.Play(pro == enHomeProType.trainman ? ca.trainmanTree : ca.aiTree);

    public void SetLayer(int layer)
    {
        animePart?.SetLayer(layer);
        effectPart?.SetLayer(layer);
    }

    public void AddFlag(string flag, int value) => flagPart?.AddFlag(flag, value);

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

/// <summary>The record of a character in the coaches.</summary>
public class HomeCharacterCA : CABase
{
    [Path("Q版资源路径")] public string resDir = "";
    [Property("默认行为树")] public string aiTree = "test:walk";
    [Property("乘务员行为树")] public string trainmanTree = "test:walk";
    [Property("被抓动作")] public string catchWalk = "";
    [Property("被抓行为树")] public string catchTree = "";

    /// <summary>Speeds along the coach and across it, per step.</summary>
    [Property("X轴移动速度")] public double moveSpeed = 0.6;

    [Property("Y轴移动速度")] public double moveSpeedY = 0.3;
    [Property("性格标签列表")] public List<CharacterTagFactoryFVO> characteristicList = [];
    [Property("喜欢的车厢类型")] public List<FavoriteCoachFVO> favoriteCoachList = [];
    [Property("喜欢的家具标签")] public List<FavoriteFurnitureFVO> favoriteFurnitureList = [];
    [Obsolete, Property("喜欢的角色")] public List<FavoriteCharacterFVO> favoriteCharacterList = [];
    [Obsolete, Property("不喜欢的家具标签")] public List<DislikeFurnitureFVO> dislikeFurniture = [];
    [Obsolete, Property("不喜欢的角色")] public List<DislikeCharacterFVO> dislikeCharacter = [];

    [Heading("----------------")]
    [Obsolete, Choice<Enum_Sex>("性别")] public string sex = nameof(Enum_Sex.Female);

    [Obsolete, Choice<Enum_SexOrientation>("性取向")] public string sexualOrientation = nameof(Enum_SexOrientation.NoPreference);
    [Property("聊天组列表")] public List<ChatGroupFVO> chatGroupList = [];
    [Path("阴影资源路径")] public string shadowResDir = "";
    [Property("阴影缩放X")] public double shadowScaleX = 0.8;
    [Property("阴影缩放Y")] public double shadowScaleY = 0.8;
    [Obsolete, Translated("午休开始时间")] public string noonTimeBegin = "";
    [Obsolete, Translated("午休结束时间")] public string noonTimeEnd = "";
    [Obsolete, Translated("晚休开始时间")] public string nightTimeBegin = "";
    [Obsolete, Translated("晚休结束时间")] public string nightTimeEnd = "";
    [Property("默认说话列表", For = HomeCharacterFactory.Person)] public List<SpeakFVO> speakDefaultList = [];
    [Counted] public int sexInt;
    [Counted] public int sexualOrientationInt;
}

/// <summary>A trait of a character.</summary>
public class CharacterTagFactoryFVO
{
    [Reference<TagFactory>("性格", "性格")] public FactoryOrder id = new();
}

/// <summary>A chat that a character may begin.</summary>
public class ChatGroupFVO
{
    [Reference<HomeChatBubbleFactory>("聊天组id")] public FactoryOrder id = new();
    [Property("权重")] public int weight = 10;
}

/// <summary>A character that another one avoids.</summary>
public class DislikeCharacterFVO
{
    [Reference<UnitFactory>("角色")] public FactoryOrder id = new();
    [Property("权重")] public int weight = 10;
}

/// <summary>Furniture that a character avoids.</summary>
public class DislikeFurnitureFVO
{
    [Reference<TagFactory>("标签", "家具")] public FactoryOrder id = new();
    [Property("权重")] public int weight = 10;
}

/// <summary>A character that another one likes.</summary>
public class FavoriteCharacterFVO
{
    [Reference<UnitFactory>("角色")] public FactoryOrder id = new();
    [Property("权重")] public int weight = 10;
}

/// <summary>A kind of coach that a character likes.</summary>
public class FavoriteCoachFVO
{
    [Reference<TagFactory>("车厢类型", "车厢类型")] public FactoryOrder coachType = new();
    [Property("权重")] public int weight = 10;
}

/// <summary>Furniture that a character likes.</summary>
public class FavoriteFurnitureFVO
{
    [Reference<TagFactory>("标签", "家具")] public FactoryOrder id = new();
    [Property("权重")] public int weight = 10;
}

/// <summary>A line that a character says to itself.</summary>
public class SpeakFVO
{
    [Reference<HomeChatBubbleFactory>("内容")] public FactoryOrder id = new();
}
