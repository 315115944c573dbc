namespace Simple.BehaviorTree;

/// <summary>Changes the owner's face.</summary>
public class ChangeFace : Deed<ChangeFaceCA>
{
    protected override enNodeState Do(ChangeFaceCA cfg)
    {
        Me?.facePart?.ChangeFace(cfg.anime.ToString(), cfg.time);
        return Tell(Me is not null);
    }
}

/// <summary>An expression; -99 seconds last until the next one.</summary>
public class ChangeFaceCA : NodeCA
{
    public static readonly string[] animeName =
    [
        "默认(0.0)", "默认2(-.-)", "开心1(^v^)", "开心2(0v0)", "开心3(0_0)", "开心4(>v<)",
        "生气1(`皿´)", "生气2(◣д◢)", "伤心1(´д｀)", "伤心2(QoQ)", "惊讶1(0o0)!",
    ];

    public enFaceType anime = enFaceType.dorm_e_happy;
    public int time = -99;
}

/// <summary>Turns a character.</summary>
public class SetFaceDir : Deed<SetFaceDirCA>
{
    protected override enNodeState Do(SetFaceDirCA cfg)
    {
        var flip = GetValue(cfg.role)?.flipPart;
        if (cfg.changeType == enFaceChange.back)
            flip?.FlipBack();
        else
            flip?.SetDir(cfg.changeType == enFaceChange.right ? 1 : -1);
        return enNodeState.success;
    }
}

/// <summary>The character to turn, and the direction.</summary>
public class SetFaceDirCA : NodeCA
{
    public static readonly string[] changeTypeName = ["←", "→", "转身"];

    public ValueCharacter role = new(enValueRegion.tree);
    public enFaceChange changeType;
}

/// <summary>The directions in which to turn.</summary>
public enum enFaceChange
{
    left,
    right,
    back,
}

/// <summary>The expressions of all characters; each is a part of the skeleton.</summary>
public enum enFaceType
{
    dorm_e_default,
    dorm_e_default02,
    dorm_e_happy,
    dorm_e_happy02,
    dorm_e_happy03,
    dorm_e_happy04,
    dorm_e_anger,
    dorm_e_anger02,
    dorm_e_sad,
    dorm_e_sad02,
    dorm_e_surprisal,
}

/// <summary>The stages of an emotion.</summary>
public enum enEmotionType
{
    ready,
    playing,
    end,
}

/// <summary>A placeholder for an event; has no effect.</summary>
public class TriggerSceneEvent : Deed<TriggerSceneEventCA>
{
    protected override enNodeState Do(TriggerSceneEventCA cfg) => enNodeState.success;
}

/// <summary>An event that the editor knows by name.</summary>
public class TriggerSceneEventCA : NodeCA
{
    [Obsolete] public string sceneEvent = "";
}
