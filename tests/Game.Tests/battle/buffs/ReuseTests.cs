using System.Reflection;

namespace Game.Tests.battle.buffs;

/// <summary>A product from the pool begins like a new one, whatever its last use has left in it.</summary>
public sealed class ReuseTests : BuffTest
{
    private const int FirstBullet = 11200950;

    // Left as they are, since each use sets them before it reads them.
    private static readonly string[] SetByUse =
    [
        "BuffDamage._sharers", "BuffDrawCardBase._isDrawCard", "BuffHalo._targetList", "BuffNextCardAddTempEffect._usedCount", "BuffSetAutoDrawCardInterval._valueSN",
        "BuffSkillVideo._playFrame", "Card._self",
    ];

    [Fact]
    public void Nothing_of_the_last_use_is_left()
    {
        var buffs = new BuffFactory().ModNames.Select(kind => Buff(kind)).ToArray();
        var bullets = new BulletFactory().ModNames.Select((kind, index) => (Id: FirstBullet + index, Kind: kind)).ToArray();
        WriteConfig("BulletFactory", string.Concat(bullets.Select(bullet => $"<item id='{bullet.Id}' idCN='{bullet.Id}'><mod>{bullet.Kind}</mod></item>")));
        BeginWithBuffs();
        List<string> left = [.. LeftBy(() => Make(Blow)), .. LeftBy(() => Make(Blow).card!)];
        foreach (var buff in buffs)
            left.AddRange(LeftBy(() => Make(buff, Hero)));
        foreach (var (bullet, _) in bullets)
            left.AddRange(LeftBy(() => Fire(bullet)));
        var faults = string.Join(", ", left.Except(SetByUse));
        Assert.True(faults == "", $"The next use still finds {faults}: let InitParams reset it.");
    }

    private BulletBase Fire(int id)
    {
        var bullet = (BulletBase)Partner.Factory<BulletFactory>().Produce(id)!;
        bullet.SetOwner(Hero);
        bullet.SetSnapshot(Hero.property.snapshot);
        bullet.SetTarget(Foe, Foe.x_SN, 0, 0, Hero.hitMask);
        return bullet;
    }

    /// <summary>The fields that neither the end of a use nor the beginning of the next one resets.</summary>
    private string[] LeftBy(Func<Product> make)
    {
        var product = make();
        var used = FieldsOf(product.GetType()).Select(field => (Field: field, Value: Used(field.GetValue(product)))).Where(static each => each.Value is not null).ToArray();
        foreach (var (field, value) in used)
            field.SetValue(product, value);
        product.Recycle();
        OEF.Instance.RecycleProducts();
        Assert.Same(product, make());
        return [.. used.Where(each => each.Value is List<Unit> units ? units.Count > 0 : each.Value!.Equals(each.Field.GetValue(product)))
            .Select(static each => $"{each.Field.DeclaringType!.Name}.{each.Field.Name}")];
    }

    private static IEnumerable<FieldInfo> FieldsOf(Type? type)
    {
        for (; type is not null && type != typeof(Product); type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                // A buff owns its snapshot only if it has made it.
                if (field.Name != nameof(BuffBase.isCloneSnapshot))
                    yield return field;
    }

    private object? Used(object? value)
    {
        (value as List<Unit>)?.Add(Hero);
        return value switch { bool isSet => !isSet, int => 777123, long => 777123L, List<Unit> => value, _ => null };
    }
}
