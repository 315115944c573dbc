/// <summary>The cameras and cards of the arena.</summary>
public class AdvConfig(AdvConfigCA ca) : ConfigBase<AdvConfigCA>(ca);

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
