/// <summary>One of the crew that a battle brings along. Screens read its record alone.</summary>
public class LevelRole(LevelRoleCA ca) : Product(ca)
{
    public new LevelRoleCA ca => (LevelRoleCA)base.ca;
}

/// <summary>One of the crew that a battle brings along, with skills, equipment and cards.</summary>
public class LevelRoleCA : CABase
{
    public FactoryOrder unitId = new();
    public FactoryOrder unitViewId = new();
    public int lv;
    public int skill1Lv;
    public int skill2Lv;
    public int skill3Lv;
    public int awakeLv;
    public int velocrestLv;
    public FactoryOrder equip1Id = new();
    public int equip1Lv;
    public FactoryOrder e1s1Id = new();
    public long e1s1NumSN;
    public FactoryOrder e1s2Id = new();
    public long e1s2NumSN;
    public FactoryOrder e1s3Id = new();
    public long e1s3NumSN;
    public FactoryOrder e1s4Id = new();
    public long e1s4NumSN;
    public FactoryOrder e1s5Id = new();
    public long e1s5NumSN;
    public FactoryOrder e1s6Id = new();
    public long e1s6NumSN;
    public FactoryOrder equip2Id = new();
    public int equip2Lv;
    public FactoryOrder e2s1Id = new();
    public long e2s1NumSN;
    public FactoryOrder e2s2Id = new();
    public long e2s2NumSN;
    public FactoryOrder e2s3Id = new();
    public long e2s3NumSN;
    public FactoryOrder e2s4Id = new();
    public long e2s4NumSN;
    public FactoryOrder e2s5Id = new();
    public long e2s5NumSN;
    public FactoryOrder e2s6Id = new();
    public long e2s6NumSN;
    public FactoryOrder equip3Id = new();
    public int equip3Lv;
    public FactoryOrder e3s1Id = new();
    public long e3s1NumSN;
    public FactoryOrder e3s2Id = new();
    public long e3s2NumSN;
    public FactoryOrder e3s3Id = new();
    public long e3s3NumSN;
    public FactoryOrder e3s4Id = new();
    public long e3s4NumSN;
    public FactoryOrder e3s5Id = new();
    public long e3s5NumSN;
    public FactoryOrder e3s6Id = new();
    public long e3s6NumSN;
    public int cardNum1;
    public int cardNum2;
    public int cardNum3;
    public bool usePlayerRoleData;
}
