namespace tarn.home;

/// <summary>A chat that plays by itself, line by line.</summary>
public class HomeChatBubble(HomeChatBubbleCA ca) : Product(ca)
{
    private static HomeChatContentFactory HomeChatContentFactory => Partner.Factory<HomeChatContentFactory>();

    private HomeCharacter? _owner;

    private bool _isPlaying;
    private int _index;
    private double _nextTime;

    public HomeChatContent? content;

    public new HomeChatBubbleCA ca => (HomeChatBubbleCA)base.ca;

    /// <summary>The character that is talked to.</summary>
    public HomeCharacter? Target { get; private set; }

    public void PlayBubble(HomeCharacter owner, HomeCharacter target)
    {
        _isPlaying = true;
        _index = -1;
        _owner = owner;
        Target = target;
        _nextTime = Clock.Now;
        OEF.Instance.Add(this, Update);
    }

    public void Update()
    {
        if (!_isPlaying || Clock.Now < _nextTime)
            return;
        _owner?.facePart?.ResetFace();
        content?.Recycle();
        content = ++_index < ca.chatList.Count ? HomeChatContentFactory.Produce(ca.chatList[_index].id.id) as HomeChatContent : null;
        _isPlaying = content is not null;
        _nextTime += content is null ? 0 : content.ca.chatTime + content.ca.waitTime;
    }
}

/// <summary>A chat, line by line.</summary>
public class HomeChatBubbleCA : CABase
{
    [Property("聊天人数")] public int chatNumber = 2;

    /// <summary>Characters that have to take part.</summary>
    [Property("指定聊天角色列表")] public List<HomeChatSpecifyFVO> chatSpecifyList = [];

    [Property("聊天列表")] public List<HomeChatBubbleFVO> chatList = [];
}

/// <summary>A line of a chat, and which of the talkers says it.</summary>
public class HomeChatBubbleFVO
{
    [Reference<HomeChatContentFactory>("聊天内容工厂")] public FactoryOrder id = new();
    [Property("聊天发起方编号")] public int origin = 1;
}

/// <summary>A character that must take part in a chat, and as which talker.</summary>
public class HomeChatSpecifyFVO
{
    [Reference<HomeCharacterFactory>("家园角色工厂")] public FactoryOrder id = new();
    [Property("聊天发起方编号")] public int origin = 1;
}
