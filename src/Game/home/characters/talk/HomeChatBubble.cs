namespace tarn.home;

/// <summary>A chat that goes on by itself until its last line.</summary>
public class HomeChatBubble(HomeChatBubbleCA ca) : Product(ca)
{
    private HomeCharacter? _owner;
    private HomeChatContentFactory _factory = null!;
    private bool _isPlay;
    private int _index;
    private double _nextTime;

    public HomeChatContent? content;

    public new HomeChatBubbleCA ca => (HomeChatBubbleCA)base.ca;

    /// <summary>Who is talked to.</summary>
    public HomeCharacter? Target { get; private set; }

    public override void InitParams()
    {
        base.InitParams();
        _factory = Partner.Factory<HomeChatContentFactory>();
    }

    public void PlayBubble(HomeCharacter owner, HomeCharacter target)
    {
        _isPlay = true;
        _index = -1;
        _owner = owner;
        Target = target;
        _nextTime = Clock.Now;
        OEF.Instance.Add(this, Update);
    }

    public void Update()
    {
        if (!_isPlay || Clock.Now < _nextTime)
            return;
        _owner?.facePart?.ResetFace();
        content?.Recycle();
        content = ++_index < ca.chatList.Count ? _factory.Produce(ca.chatList[_index].id.id) as HomeChatContent : null;
        _isPlay = content is not null;
        _nextTime += content is null ? 0 : content.ca.chatTime + content.ca.waitTime;
    }
}

/// <summary>A chat, line by line.</summary>
public class HomeChatBubbleCA : CABase
{
    public List<HomeChatBubbleFVO> chatList = [];

    /// <summary>Who has to take part.</summary>
    public List<HomeChatSpecifyFVO> chatSpecifyList = [];
    public int chatNumber;
}

/// <summary>A line of a chat, and which of the talkers says it.</summary>
public class HomeChatBubbleFVO
{
    public FactoryOrder id = new();
    public int origin;
}

/// <summary>Who must take part in a chat, and as which talker.</summary>
public class HomeChatSpecifyFVO
{
    public FactoryOrder id = new();
    public int origin;
}
