/// <summary>The record of a bullet that comes down on the ground. Where it does: at a place, some way beside it, and up to a range further.</summary>
public class BulletToGroundCA : BulletBaseCA
{
    /// <summary>It flies at least so many steps.</summary>
    public int durationMin;

    /// <summary>Half the width of what it reaches.</summary>
    public long damageRadius_SN;

    /// <summary>Comes down in the middle of the fight.</summary>
    public bool isFixedPosition;

    public long xOffSetStart_SN;
    public long xOffSet_SN;
    public long yOffSetStart_SN;
    public long yOffSet_SN;
    public long zOffSetStart_SN;
    public long zOffSet_SN;
    public List<BuffEffectFVO> groundEffectList = [];

    /// <summary>Shows the effects again at every later hit.</summary>
    public bool isGroundEffectUseHitTimes;

    public FactoryOrder groundSoundId = new();
    public bool isGroundSoundUseHitTimes;

    /// <summary>What the owner's side gets when the bullet comes down.</summary>
    public FactoryOrder envBuffId = new();

    public int hitTimes;

    /// <summary>The skill parameter that says how often it hits.</summary>
    public string hitTimesCustomTag = "";

    public int intervalFrame;

    /// <summary>Only gives its owner the buff.</summary>
    public bool isDoBuffOnly;

    /// <summary>Hits nobody but its target, when it is near enough.</summary>
    public bool isHitTargetOnly;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        AddAll(handler, groundEffectList);
        handler.AddId(groundSoundId);
    }
}
