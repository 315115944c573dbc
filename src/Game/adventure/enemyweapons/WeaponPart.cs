/// <summary>A foe's current weapon. Switches to the phase's next one when it has no attacks left.</summary>
public class WeaponPart(Enemy master) : PartBase
{
    public Enemy master = master;
    public EnemyWeaponFactory enemyWeaponFactory = Partner.Factory<EnemyWeaponFactory>();
    public EnemyWeaponBase? weapon;

    /// <summary>Steps until the next attack.</summary>
    public float curCD;

    public List<WeaponFVO> weaponList = [];
    public int weaponIndex;

    public void ChangeWeaponList(List<WeaponFVO> list)
    {
        ReleaseCurWeapon();
        (weapon, weaponList, weaponIndex) = (null, list, 0);
        if (list.Count > 0)
            ChangeWeapon(list[0].id.id);
    }

    public void ChangeWeapon(int id)
    {
        weapon = enemyWeaponFactory.Produce(id) as EnemyWeaponBase ?? throw new InvalidDataException($"{id} is no weapon of a foe.");
        (weapon.master, weapon.tran_shoot, weapon.target) = (master, master.tran_shoot, master.c_player);
        Reset();
    }

    public void NextWeapon()
    {
        ReleaseCurWeapon();
        if (weaponList.Count == 0)
            return;
        weaponIndex = (weaponIndex + 1) % weaponList.Count;
        ChangeWeapon(weaponList[weaponIndex].id.id);
    }

    public void ReleaseCurWeapon() => weapon?.Recycle();

    public bool CanMove() => weapon is not { isAttackMode: true, ca.isAtkStopMove: true };

    public void Attack()
    {
        if (master.isDeath || master.unCtrlable || weapon is null)
            return;
        weapon.Attack();
        if (!weapon.CheckClip())
            NextWeapon();
    }

    public void Reset() => curCD = (float)(weapon?.ca.cd ?? 0);

    public void Update()
    {
        if (master.isDeath || weapon is null || --curCD >= 0)
            return;
        Attack();
        Reset();
    }

    public override void Recycle() => ReleaseCurWeapon();
}
