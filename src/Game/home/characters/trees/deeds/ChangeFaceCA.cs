namespace Simple.BehaviorTree;

/// <summary>A face to make; -99 seconds last until the next one.</summary>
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
