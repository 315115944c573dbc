/// <summary>How the train moves and is seen.</summary>
public class TrainConfig(TrainConfigCA ca) : ConfigBase<TrainConfigCA>(ca);

/// <summary>How the train moves and is seen.</summary>
public class TrainConfigCA : ConfigCA
{
    public int disArrive;
    public int speedReduce;
    public int speedAdd;
    public int disReverse;
    public int speedReverse;
    public double trainScale;
    public double trainGap;
    public double trainTolerance;
    public double trainShakeTime;
    public double trainShakeTimeMin;
    public double trainShakeTimeMax;
    public double trainShakeStrength;
    public double offset;
    public double offsetY;
    public double strikeTipCd;
    public double rushDelay;
    public bool isOpenRush;
    public bool isOpenChromatism;
    public double chromatismInit;
    public double chromatismIntensity;
    public double chromatismTime;
    public bool isOpenLens;
    public double lensIntensity1;
    public double chromatismTime1;
    public double lensIntensity2;
    public double chromatismTime2;
    public bool isOpenViewField;
    public double viewField1;
    public double viewFieldTime1;
    public double viewField2;
    public double viewFieldTime2;
}
