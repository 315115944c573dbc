/// <summary>How the train moves and is seen.</summary>
public class TrainConfig(TrainConfigCA ca) : ConfigBase<TrainConfigCA>(ca);

/// <summary>How the train moves and is seen.</summary>
public class TrainConfigCA : ConfigCA
{
    [Obsolete, Property("列车到站缓冲距离")] public int disArrive = 400;
    [Property("列车停车减速度")] public int speedReduce = 20;
    [Property("列车开车加速度")] public int speedAdd = 20;
    [Property("倒车距离限制")] public int disReverse = 50;
    [Property("倒车速度")] public int speedReverse = 50;
    [Property("列车Scale")] public double trainScale = 0.3;
    [Property("列车间隙")] public double trainGap = 0.3;
    [Property("列车到达误差")] public double trainTolerance = 1;
    [Property("列车摇晃时间间隔")] public double trainShakeTime = 2;
    [Property("列车摇晃持续时间最小值")] public double trainShakeTimeMin = 0.5;
    [Property("列车摇晃持续时间最大值")] public double trainShakeTimeMax = 0.9;
    [Property("列车摇晃强度")] public double trainShakeStrength = 0.3;
    [Property("列车和怪物x偏移值")] public double offset = 4.72;
    [Property("列车和怪物y偏移值")] public double offsetY = 2.03;
    [Property("撞角提示间隔")] public double strikeTipCd = 2;
    [Property("加速开始延迟时间")] public double rushDelay = 1;
    [Obsolete, Property("是否开启加速效果")] public bool isOpenRush = true;
    [Property("是否开启色差")] public bool isOpenChromatism = true;
    [Property("初始色差强度")] public double chromatismInit = 0.08;
    [Property("加速色差强度")] public double chromatismIntensity = 1;
    [Property("色差强度变化时间")] public double chromatismTime = 1;
    [Property("是否开启畸变")] public bool isOpenLens = true;
    [Property("加速镜头畸变强度1")] public double lensIntensity1 = 40;
    [Property("畸变强度变化时间1")] public double chromatismTime1 = 0.2;
    [Property("加速镜头畸变强度2")] public double lensIntensity2 = -70;
    [Property("畸变强度变化时间2")] public double chromatismTime2 = 0.8;
    [Property("是否开启视距")] public bool isOpenViewField = true;
    [Property("加速视距变化1")] public double viewField1 = 50;
    [Property("视距变化时间1")] public double viewFieldTime1 = 0.2;
    [Property("加速视距变化2")] public double viewField2 = 60;
    [Property("视距变化时间2")] public double viewFieldTime2 = 0.8;
}
