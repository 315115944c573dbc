/// <summary>The cameras and cards of the arena.</summary>
public class AdvConfig(AdvConfigCA ca) : ConfigBase<AdvConfigCA>(ca);

/// <summary>The cameras and cards of the arena.</summary>
public class AdvConfigCA : ConfigCA
{
    [Property("常量列表|index = 等级")] public List<AdvSkillCardFVO> advSkilCardList = [];
    [Property("相机高度")] public double advCameraHeigh = 6;
    [Property("相机震动等级")] public double advCamShakeLevel = 2;
    [Property("相机震动时间")] public double advCamSkakeTime = 0.15;
    [Property("相机震动帧率")] public double advCamSkakeFps = 45;
    [Property("相机偏移")] public double advOffset = 0.5;
    [Property("相机跟随速度")] public double advFollow = 16.5;
    [Property("相机视野大小")] public double advPointOfView = 3.6;
}

/// <summary>The skill card of one level.</summary>
public class AdvSkillCardFVO
{
    [Reference<AdvSkillCardFactory>("卡牌")] public FactoryOrder id = new();
}
