/// <summary>Enumerations of items.</summary>
public static class Enum_Item
{
    public enum EquipmentType
    {
        OneHandMeleeWeapon, TwoHandMeleeWeapon, LightShootWeapon, HeavyShootWeapon, AssaultMagicEquip,
        SupportMagicEquip, LightArmor, HeavyArmor, PortableSupportEquip, Ornaments,
    }

    /// <summary>
    /// An unset field reads as White. The numbers run up to Orange, 4, so a quality inserted in
    /// between renumbers those after it.
    /// </summary>
    public enum ItemQuality
    {
        White, Blue, Purple, Golden, Orange,
    }

    public enum UseType
    {
        Fixed, Chosen, Random,
    }
}
