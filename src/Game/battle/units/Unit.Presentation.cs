public partial class Unit
{
    public UnitView? ChangeView(int viewId) => null;

    public int GetViewId() => skinId > 0 ? skinId : ca.viewId.id;

    public void SetSkin(int id) { }

    public int GetViewExchangeEffect(int effectId) => effectId;

    public int GetViewExchangeBullet(int bulletId) => bulletId;

    public void AddBindEffect(int effectId) { }

    public void AddBindEffect(EffectBase effect) { }

    public void RemoveBindEffect(EffectBase effect) { }

    public void RemoveAllBindEffect() { }

    public void AddBindUnitEffect(EffectBase effect) { }

    public void RemoveBindUnitEffect(EffectBase effect) { }

    public void RemoveAllBindUnitEffect() { }

    public void AddBindBulletLaser(BulletLaser laser) { }

    public void RemoveBulletLaser() { }

    public void AddRoleShakeEffect(RoleShakeEffect effect) { }

    public void RemoveRoleShakeEffect(RoleShakeEffect? effect) { }

    public float GetRoleShakeOffSet() => 0;

    public int GetBattleSound(string soundType) => -1;
}
