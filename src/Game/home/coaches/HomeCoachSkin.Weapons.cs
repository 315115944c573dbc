public partial class HomeCoachSkin
{
    private readonly List<HomeWeapon> _weaponList = [];
    private HomeStrike? _strike;

    /// <summary>The ram, if the coach carries one.</summary>
    public HomeStrike? Strike => _strike ??= _weaponList.OfType<HomeStrike>().FirstOrDefault();

    /// <summary>Mounts the weapon that the player has put into a slot, or all weapons with -1.</summary>
    public void LoadWeapon(int weaponIdx)
    {
        if (Index == -1)
            return;
        var ids = Lua.GetIndexCoachWeapon?.Invoke(Index) ?? [];
        if (weaponIdx != -1)
            GenerateWeapon(weaponIdx < ids.Length ? ids[weaponIdx] : 0, weaponIdx);
        else
            for (var slot = 0; slot < ids.Length; slot++)
                GenerateWeapon(ids[slot], slot);
    }

    public void ReloadWeapon(int weaponIdx)
    {
        RemoveWeapon(weaponIdx);
        LoadWeapon(weaponIdx);
    }

    public void RemoveWeapon(int weaponIdx)
    {
        foreach (var weapon in _weaponList.ToArray())
        {
            if (weaponIdx != -1 && weapon.Index != weaponIdx)
                continue;
            _weaponList.Remove(weapon);
            weapon.Recycle();
            if (weapon == _strike)
                _strike = null;
            if (weaponIdx != -1)
                return;
        }
    }

    public void SetTarget(SceneObject? target) => _weaponList.ForEach(weapon => weapon.SetTarget(target));

    public void RecycleWeaponBullet() => _weaponList.ForEach(weapon => weapon.RecycleBullet());

    public void Update() => _weaponList.ForEach(weapon => weapon.Update());

    private void GenerateWeapon(int id, int slot)
    {
        if (id < 1 || slot >= ca.homeWeaponPosList.Count || Partner.Factory<HomeWeaponFactory>().Produce(id) is not HomeWeapon weapon)
            return;
        var place = ca.homeWeaponPosList[slot];
        weapon.Index = slot;
        weapon.SetOwner(this);
        weapon.SetPosition(new((float)place.x, (float)place.y, (float)place.z));
        _weaponList.Add(weapon);
    }
}
