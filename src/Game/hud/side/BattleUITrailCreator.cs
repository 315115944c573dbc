/// <summary>Makes trails that fly to a place on the battle's screen.</summary>
public class BattleUITrailCreator
{
    public BulletBase? CreateTrail(long startX_SN, long startY_SN, long startZ_SN, long targetX_SN, long targetY_SN, long targetZ_SN) => null;
}
