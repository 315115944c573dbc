namespace Adv;

/// <summary>Gives the player another weapon. A card without one leaves him what he has.</summary>
public abstract class WeaponSkill<T> : AdvSkillBase where T : Weapon
{
    private Weapon? _weapon;

    public int id;

    public override bool IsSpent => Mode.weapon != _weapon;

    public override enSkillType GetSkillType() => enSkillType.equipment;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        var weapons = Partner.Factory<AdvWeaponFactory>();
        id = data.value1 >= 1 ? (int)data.value1 : data.id;
        if (weapons.HasRecord(id) && weapons.Produce(id) is T weapon)
            Mode.ChangeWeaon(_weapon = weapon);
        else
            Log.Warning($"{data.idCN} names no {typeof(T).Name}.");
    }
}

/// <summary>The player takes up a throwing axe.</summary>
public class AxeSkill : WeaponSkill<FlyAxe>;

/// <summary>The player takes up a pair of bellows.</summary>
public class FlameSkill : WeaponSkill<Flamethrower>;

/// <summary>The player takes up a howitzer.</summary>
public class HowitzerSkill : WeaponSkill<Howitzer>
{
    public override int skillid => 14;
}

/// <summary>The player takes up a signal beam.</summary>
public class LaserSkill : WeaponSkill<LaserGun>;

/// <summary>The player takes up a rifle.</summary>
public class SniperSkill : WeaponSkill<Snipe>
{
    public override int skillid => 18;
}
