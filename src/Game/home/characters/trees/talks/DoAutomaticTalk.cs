namespace Simple.BehaviorTree;

/// <summary>Lets somebody say something to nobody in particular.</summary>
public class DoAutomaticTalk : Deed<DoAutomaticTalkCA>
{
    private HomeCharacter? owner;
    private enEmotionType sta;

    private bool IsFree => owner is { stateMachine: { } states }
        && (owner.IsIn(enCharacterStates.idle) || owner.IsIn(enCharacterStates.emoj) && states.curState!.CanLeave(states.GetState(enCharacterStates.idle)));

    public void SwitchState(string stateName, float duration)
    {
        if (sta == enEmotionType.playing && IsFree)
            sta = enEmotionType.ready;
        else if (sta == enEmotionType.ready && stateName != "")
        {
            owner?.stateMachine?.GotoState(enCharacterStates.emoj, (stateName, duration));
            sta = enEmotionType.playing;
        }
    }

    protected override void OnPush()
    {
        owner = GetValue(CfgEx.talker);
        if (owner?.ca.speakDefaultList is not { Count: > 0 } own)
            return;
        if (own[(int)(SafeMath.RandomUnsafe() * own.Count)].id.GetCA<HomeChatBubbleCA>() is not { } talk)
            return;
        sta = IsFree ? enEmotionType.ready : enEmotionType.playing;
        owner.talkPart?.DoAutomaticTalk([.. talk.chatList.Select(line => line.id.GetCA<HomeChatContentCA>()).OfType<HomeChatContentCA>()], SwitchState);
    }

    protected override enNodeState Do(DoAutomaticTalkCA cfg)
    {
        if (GetValue(cfg.talker) is not { talkPart: { } talk })
            return enNodeState.failure;
        return talk.isOver() ? enNodeState.success : enNodeState.running;
    }
}

/// <summary>Who talks to himself.</summary>
public class DoAutomaticTalkCA : NodeCA
{
    public ValueCharacter talker = new(enValueRegion.constant);
}
