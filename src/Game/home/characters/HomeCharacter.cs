namespace tarn.home;

/// <summary>Somebody in the coaches.</summary>
public partial class HomeCharacter(HomeCharacterCA ca) : Product(ca)
{
    private HomeManager _homeManager = null!;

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

    internal HomeManager Home => _homeManager;

    public override void InitParams()
    {
        base.InitParams();
        _homeManager = Partner.Manager<HomeManager>();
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

/// <summary>Somebody who lives in the coaches.</summary>
public class HomeCharacterCA : CABase
{
    public string resDir = "";
    public string aiTree = "test:walk", trainmanTree = "test:walk";
    public string catchWalk = "test:walk", catchTree = "test:walk";

    /// <summary>Along the coach and across it, in every step.</summary>
    public double moveSpeed = 0.3, moveSpeedY = 0.1;
    public List<CharacterTagFactoryFVO> characteristicList = [];
    public List<FavoriteCoachFVO> favoriteCoachList = [];
    public List<FavoriteFurnitureFVO> favoriteFurnitureList = [];
    public List<FavoriteCharacterFVO> favoriteCharacterList = [];
    public List<DislikeFurnitureFVO> dislikeFurniture = [];
    public List<DislikeCharacterFVO> dislikeCharacter = [];
    public string sex = "";
    public int sexInt;
    public string sexualOrientation = "";
    public int sexualOrientationInt;
    public List<ChatGroupFVO> chatGroupList = [];
    public string shadowResDir = "";
    public double shadowScaleX = 1, shadowScaleY = 1;
    public string noonTimeBegin = "", noonTimeEnd = "", nightTimeBegin = "", nightTimeEnd = "";
    public List<SpeakFVO> speakDefaultList = [];
}

/// <summary>What somebody is like.</summary>
public class CharacterTagFactoryFVO
{
    public FactoryOrder id = new();
}

/// <summary>A chat that somebody may begin.</summary>
public class ChatGroupFVO
{
    public FactoryOrder id = new();
    public int weight;
}

/// <summary>Whom somebody avoids.</summary>
public class DislikeCharacterFVO
{
    public FactoryOrder id = new();
    public int weight;
}

/// <summary>Furniture that somebody avoids.</summary>
public class DislikeFurnitureFVO
{
    public FactoryOrder id = new();
    public int weight;
}

/// <summary>Whom somebody likes.</summary>
public class FavoriteCharacterFVO
{
    public FactoryOrder id = new();
    public int weight;
}

/// <summary>A kind of coach that somebody likes.</summary>
public class FavoriteCoachFVO
{
    public FactoryOrder coachType = new();
    public int weight;
}

/// <summary>Furniture that somebody likes.</summary>
public class FavoriteFurnitureFVO
{
    public FactoryOrder id = new();
    public int weight;
}

/// <summary>What somebody says to nobody in particular.</summary>
public class SpeakFVO
{
    public FactoryOrder id = new();
}
