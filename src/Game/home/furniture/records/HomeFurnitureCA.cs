namespace tarn.home;

/// <summary>A kind of furniture: how much room it takes, where it may stand and who may use it.</summary>
public class HomeFurnitureCA : CABase
{
    public string name = "";
    public string describe = "";
    public string iconPath = "";
    public string rarity = "";
    public int rarityInt;

    /// <summary>Comes with the coach and belongs to nobody.</summary>
    public bool isDefault;

    /// <summary>The compartments it may stand in; none means all.</summary>
    public List<PosType> posTypes = [];

    /// <summary>"Floor", or anything else for the wall.</summary>
    public string place = "";
    public int placeInt;
    public FactoryOrder type = new();
    public bool pickAble;
    public bool hasCollision;
    public bool autoAddCollider;
    public string sortingLayer = "";
    public int sortingLayerInt;

    /// <summary>Cells along the coach.</summary>
    public int x;

    /// <summary>Cells away from the wall.</summary>
    public int z;

    /// <summary>Cells up the wall.</summary>
    public int y;

    /// <summary>Wants the cells around it free.</summary>
    public bool safeArea;

    /// <summary>What it may be put onto.</summary>
    public List<PileUpFurniture> pileUpList = [];
    public int maxPileUpCount;
    public FactoryOrder defaultSkin = new();
    public List<LockInterativeFurniture> lockInterativeList = [];

    /// <summary>Only for whoever has been sent to it.</summary>
    public bool lockAutoInterative;
    public bool captainUse;

    /// <summary>Goes back into the store when a room is cleared.</summary>
    public bool beStored;
    public double checkCameraRotationX;
    public bool focusCamMove;

    internal bool IsOnFloor => place == HomeFurniture.FloorTag;

    /// <summary>How many rows of its own grid it takes.</summary>
    internal int Rows => IsOnFloor ? z : y;

    /// <summary>How far it reaches over the other grid.</summary>
    internal int RowsOnOther => IsOnFloor ? y : z;
}
