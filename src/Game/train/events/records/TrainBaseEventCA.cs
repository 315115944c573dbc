/// <summary>Something that the train meets on its way. Each kind uses a part of this.</summary>
public class TrainBaseEventCA : CABase
{
    public string name = "";
    public string eventDescribe = "";
    public string ModePath = "";
    public string MapIconPath = "";
    public string eventHeadPath = "";
    public bool isMain;
    public int level;
    public FactoryOrder tag = new();
    public FactoryOrder tagUse = new();
    public int yAngle;
    public int disEvent;
    public double modelScale;

    /// <summary>How far along the rails the model stands beyond its place.</summary>
    public double modelOffset;

    public bool isPlay;

    /// <summary>The train doesn't stop for it.</summary>
    public bool isAuto;

    public string animNamePlay = "";
    public double disAnim;
    public string animNameStand = "";

    /// <summary>The train brakes for it.</summary>
    public bool isDeceleration;

    /// <summary>Afterwards the train stands <see cref="disMove"/> farther on.</summary>
    public bool isMove;

    public double disMove;
    public bool isDrive;
    public bool isCamera;
    public bool isUnClick;
    public FactoryOrder rewardId = new();
    public bool isFixedBox;
    public int boxRewardMin, boxRewardMax;
    public FactoryOrder boxRewardId = new();
    public FactoryOrder paragraphId = new();
    public bool isBgm;
    public FactoryOrder bgmId = new();
    public double difficultyIndex;
    public string facePath = "";
    public FactoryOrder levelTextId = new();
    public bool isShowUI;
    public double disShowUI;
    public double hOffsetMin, hOffsetMax, vOffsetMin, vOffsetMax;
    public bool isBattleAgain;
    public FactoryOrder loseTextId = new();
    public bool isReduceDurable;
    public int reduceDurableMin, reduceDurableMax;
    public bool isReduceGold;
    public int reduceGoldMin, reduceGoldMax;
    public bool isReduceGoods;
    public int reduceGoodsTypeMin, reduceGoodsTypeMax;
    public double reduceGoodsRatioMin, reduceGoodsRatioMax;
    public double polluteReduce;
    public int getBoxDis;
    public FactoryOrder levelId = new();
    public bool isClickUI;
    public bool isClear;
    public int countMax;
    public int totalBirth;
    public double buyRatio;
    public double decoyRatio;
    public double boundsSizeX, boundsSizeY, boundsSizeZ;
    public double boundsCenterX, boundsCenterY, boundsCenterZ;
}
