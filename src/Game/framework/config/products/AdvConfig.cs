/// <summary>The cameras and cards of the arena.</summary>
public class AdvConfig : ConfigBase
{
    public new AdvConfigCA ca = null!;

    public AdvConfig(AdvConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (AdvConfigCA)base.ca;
    }
}

/// <summary>The cameras and cards of the arena.</summary>
public class AdvConfigCA : ConfigCA
{
    public List<AdvSkillCardFVO> advSkilCardList = [];
    public double advCameraHeigh;
    public double advCamShakeLevel;
    public double advCamSkakeTime;
    public double advCamSkakeFps;
    public double advOffset;
    public double advFollow;
    public double advPointOfView;
}

/// <summary>The skill card of one level.</summary>
public class AdvSkillCardFVO
{
    public FactoryOrder id = new();
}
