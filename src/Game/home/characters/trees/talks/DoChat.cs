namespace Simple.BehaviorTree;

/// <summary>Lets several characters talk with each other once the player wants to hear them.</summary>
public partial class DoChat : Deed<DoChatCA>
{
    private readonly List<HomeCharacter> _characters = [];
    private readonly Dictionary<int, HomeCharacter> _specifyCharacters = [];
    private HomeChatBubbleCA? _selectCA;
    private double _pushTime;
    private int _beginIndex;
    private bool _isFirst;

    /// <summary>Whether the player has asked to hear this chat.</summary>
    private bool _isHeard;

    private HomeCharacter Speaker => _specifyCharacters[_selectCA!.chatList[_beginIndex].origin];

    protected override void OnPush()
    {
        (_isFirst, _isHeard) = (true, false);
        _beginIndex = 0;
        _pushTime = Clock.RealNow;
        var count = GetValue(CfgEx.talkerNumber);
        ValueCharacter[] talkers = [CfgEx.talker1, CfgEx.talker2, CfgEx.talker3, CfgEx.talker4, CfgEx.talker5];
        _characters.AddRange(talkers.Take(count).Select(GetValue).OfType<HomeCharacter>());
        if (Me is not { } me || _characters.Count != count || count == 0)
            return;
        Choose(me);
        if (count > 1)
            FaceEachOther(me);
    }

    protected override void OnPop()
    {
        // Hides the invitation, but not the words of a talk that was interrupted.
        foreach (var talker in _characters)
            if (talker.talkPart is { } talk && talk.isOver())
                talk.HideBubble();
        if (_isHeard)
            foreach (var talker in _characters)
                talker.IsChat = false;
        _specifyCharacters.Clear();
        _selectCA = null;
        _characters.Clear();
    }

    protected override enNodeState Do(DoChatCA cfg)
    {
        // The next line would stop a character that has been called away.
        if (Me is not { } me || _selectCA is not { } chat || _characters.Exists(static talker => talker.IsSent || talker.IsIn(enCharacterStates.pick)))
            return enNodeState.failure;
        if (!me.IsChat)
            return Invite(cfg, me);
        if (_isFirst)
        {
            _isFirst = false;
            Say(Speaker);
        }
        else if (Speaker.talkPart?.isOver() != false)
        {
            if (++_beginIndex >= chat.chatList.Count)
                return enNodeState.success;
            Say(Speaker);
        }
        return enNodeState.running;
    }

    private enNodeState Invite(DoChatCA cfg, HomeCharacter me)
    {
        if (Clock.RealNow - _pushTime >= GetValue(cfg.chatTime))
            return enNodeState.failure;
        if (me.IsChatClick)
        {
            me.IsChatClick = false;
            _isHeard = true;
            foreach (var talker in _characters)
                talker.IsChat = true;
        }
        else
            me.talkPart?.ShowBubble();
        return enNodeState.running;
    }

    private void Say(HomeCharacter speaker)
    {
        if (_selectCA!.chatList[_beginIndex].id.GetCA<HomeChatContentCA>() is not { } line)
            return;
        var seconds = (float)Math.Max(line.chatTime, line.emojiTime);
        speaker.talkPart?.DoChat(line.words, line.emojiName, seconds, (float)line.waitTime, null);
        Engine.Log.Info($"{speaker.ca.id}说了:{line.id}{line.words}气泡时间{seconds}等待时间{line.waitTime}");
        if (line.actionName != "")
            speaker.stateMachine?.GotoState(enCharacterStates.emoj, (line.actionName, (float)line.actionTime));
        if (line.faceName != "")
            speaker.facePart?.ChangeFace(line.faceName, (float)line.faceTime);
    }
}

/// <summary>The characters who talk, and how long they wait to be heard.</summary>
public class DoChatCA : NodeCA
{
    public ValueCharacter talker1 = new(enValueRegion.tree);
    public ValueCharacter talker2 = new(enValueRegion.tree);
    public ValueCharacter talker3 = new(enValueRegion.tree);
    public ValueCharacter talker4 = new(enValueRegion.tree);
    public ValueCharacter talker5 = new(enValueRegion.tree);
    public Value<int> talkerNumber = new(2, enValueRegion.constant);
    public Value<float> chatTime = new(10, enValueRegion.constant);
}
