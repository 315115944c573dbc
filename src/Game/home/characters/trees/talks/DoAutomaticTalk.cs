namespace Simple.BehaviorTree;

/// <summary>Lets a character talk to itself.</summary>
public class DoAutomaticTalk : Deed<DoAutomaticTalkCA>
{
    private HomeCharacter? _owner;
    private enEmotionType _stage;

    private bool IsFree => _owner is { stateMachine: { } states }
        && (_owner.IsIn(enCharacterStates.idle) || _owner.IsIn(enCharacterStates.emoj) && states.curState!.CanLeave(states.GetState(enCharacterStates.idle)));

    public void SwitchState(string stateName, float duration)
    {
        if (_stage == enEmotionType.playing && IsFree)
            _stage = enEmotionType.ready;
        else if (_stage == enEmotionType.ready && stateName != "")
        {
            _owner?.stateMachine?.GotoState(enCharacterStates.emoj, (stateName, duration));
            _stage = enEmotionType.playing;
        }
    }

    protected override void OnPush()
    {
        _owner = GetValue(CfgEx.talker);
        if (_owner is not { ca.speakDefaultList: { Count: > 0 } own, talkPart: { } part } talker)
            return;
        var index = (int)(SafeMath.RandomUnsafe() * own.Count);
        part.lastMonologue = index == part.lastMonologue ? (index + 1) % own.Count : index;
        if (own[part.lastMonologue].id.GetCA<HomeChatBubbleCA>() is not { } talk)
            return;
        _stage = IsFree ? enEmotionType.ready : enEmotionType.playing;
        part.DoAutomaticTalk([.. talk.chatList.Select(line => line.id.GetCA<HomeChatContentCA>()).OfType<HomeChatContentCA>()], (action, seconds) =>
        {
            // A talk that was interrupted goes on, but without gestures; the node may already serve another character.
            if (_owner == talker)
                SwitchState(action, seconds);
        });
    }

    protected override void OnPop() => _owner = null;

    protected override enNodeState Do(DoAutomaticTalkCA cfg)
    {
        if (GetValue(cfg.talker) is not { talkPart: { } talk })
            return enNodeState.failure;
        return talk.isOver() ? enNodeState.success : enNodeState.running;
    }
}

/// <summary>The character that talks to itself.</summary>
public class DoAutomaticTalkCA : NodeCA
{
    public ValueCharacter talker = new(enValueRegion.constant);
}
