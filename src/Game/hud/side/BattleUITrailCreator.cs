/// <summary>Makes trails that fly from one place to another.</summary>
public class BattleUITrailCreator
{
    private static BulletFactory Bullets => Partner.Factory<BulletFactory>();

    /// <summary>Does nothing: no trails lead to the played cards.</summary>
    public void GraveCardEffect(float startX, float startY, float startZ, float endX, float endY, float endZ, int num) { }

    public void UpdateGraveCardEffect() { }

    public BulletBase? CreateTrail(long startX_SN, long startY_SN, long startZ_SN, long targetX_SN, long targetY_SN, long targetZ_SN)
    {
        if (DataManager.Current.battleConfig!.ca.cardUseEffectId.id is not (>= 1 and var id) || Bullets.Produce(id) is not BulletBase bullet)
            return null;
        bullet.isSkill = true;
        bullet.SetOwner(null);
        bullet.action = null;
        bullet.SetPositionSN(startX_SN, startY_SN, startZ_SN);
        bullet.SetTarget(null, targetX_SN, targetY_SN, targetZ_SN, 0);
        return bullet;
    }

    public void Destroy() { }
}
