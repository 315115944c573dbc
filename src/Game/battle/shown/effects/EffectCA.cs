using static EffectFactory;

/// <summary>The record of an effect.</summary>
public class EffectCA : CABase
{
    [Property("不会被暂停|不会被暂停效果暂停")] public bool isCantPauseByEffectPause;

    [Heading("随机性配置")]
    [Property("起始角度")] public double startRotation;

    [Property("随机角度范围")] public double randomRotation;
    [Property("x轴偏移")] public double offsetX;
    [Property("随机x轴范围")] public double randomOffsetX;
    [Property("y轴偏移")] public double offsetY;
    [Property("随机Y轴范围")] public double randomOffsetY;
    [Property("x轴缩放")] public double scaleX = 1;
    [Property("随机X轴范围")] public double randomScaleX;
    [Property("y轴缩放")] public double scaleY = 1;
    [Property("随机Y轴范围")] public double randomScaleY;
    [Property("UI特效|勾了放到Canvas")] public bool isUI;
    [Property("居中")] public bool centred;
    [Property("卡牌特效正反都显示")] public bool isCardTotalEffect;
    [Property("是否自定义层级")] public bool isCustomOrder;
    [Property("自定义层级")] public int customSortOrder;

    [Property("循环播放", For = Seen)] public bool isLoop;
    [Property("循环播放帧数|勾上Loop后生效，-1代表无限时间", For = Seen)] public int loopFrame = -1;
    [Property("镜头角度偏转", For = Seen, Otherwise = true)] public bool isNeedRotate;
    [Property("计算状态的Y轴偏转", For = Grounded, Otherwise = true)] public bool isCountStateY;

    [Property("排列渲染层级", For = Sorted, Otherwise = true)]
    [Property("排列渲染层级|UI不要勾", For = Overlays, Otherwise = true)]
    public bool isSortOrder;

    [Choice<Enum_Effect.Enum_EffectOrder>("特效层级", For = $"{Sorted},{Overlays}")] public string sortOrder = "";

    [Property("绑定动作", For = $"{Figures},{Particles}")] public bool isBindAction;
    [Property("跟随目标", For = $"{Figures},{Particles},{Group},{Bombs}")] public bool isFollow;
    [Property("跟随脚底|默认是跟随受击点", For = $"{Figures},{Group},{Bombs}")] public bool isFollowByFootPoint;
}
