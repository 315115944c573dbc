using System.Reflection;
using tarn.home;

namespace Game.Tests.framework;

public sealed class RecordFieldTests : GameTest
{
    // Only scripts and editors read these properties, so the records have no fields for them.
    private static readonly Dictionary<Type, string> WithoutField = new()
    {
        [typeof(UnitCA)] = "sideId",
        [typeof(HomeFurnitureOpPosVO)] = "workTree startOffsetX startOffsetY endOffsetX endOffsetY",
    };

    // These records share their factory's properties with kinds that have fields for them, or leave conditions to scripts.
    private static readonly HashSet<Type> Guests = [typeof(BookMusicCA), typeof(CardPropertyCA), typeof(UnitViewModelCA), typeof(TrainNeedleEventCA)];

    [Fact]
    public void Every_field_says_whether_it_is_data()
    {
        var records = Registrations.Factories.Select(entry => entry.Make()).SelectMany(factory => factory.ModNames.Select(kind => factory.GetMod(kind)!.caType)).Distinct();
        var fields = records.SelectMany(FieldsOf).Distinct().ToArray();
        var rows = fields.Where(field => field.FieldType.IsGenericType).Select(field => field.FieldType.GenericTypeArguments[0]).Distinct();
        var silent = fields.Concat(rows.SelectMany(FieldsOf)).Where(field => !IsSaid(field) && !IsSaid(field.DeclaringType!)).Distinct().ToArray();
        Assert.True(silent.Length == 0, string.Join(", ", silent.Select(field => $"{field.DeclaringType!.Name}.{field.Name}")));
    }

    [Fact]
    public void Every_property_has_a_field()
    {
        var lost = new HashSet<string>();
        foreach (var (_, make, _) in Registrations.Factories)
        {
            var factory = make();
            factory.InitRegProperty();
            foreach (var mod in factory.ModNames.Select(kind => factory.GetMod(kind)!).Where(mod => !Guests.Contains(mod.caType)))
                lost.UnionWith(WithoutFields(mod));
        }
        Assert.True(lost.Count == 0, string.Join(", ", lost));
    }

    [Fact]
    public void A_kind_of_chapters_that_scripts_add_has_the_bounds_that_the_schools_lack()
    {
        var factory = new ChapterFactory();
        factory.RegModOutside("资源章节");
        factory.InitRegProperty();
        Assert.Equal(Names("基础章节"), Names("资源章节"));
        Assert.Equal(["resUrl", "top", "bottom", "left", "right"], Names("资源章节").Except(Names("支线章节")));

        IEnumerable<string> Names(string kind) => factory.GetMod(kind)!.propertyList.Select(static property => property.name);
    }

    [Fact]
    public void A_fight_loads_nothing_that_only_old_properties_name()
    {
        var handler = new PreloadHandler();
        BattleNeeds.Add(new Place(), handler);
        Assert.Equal(["now"], handler.GetResList());
    }

    private sealed class Place
    {
        [Obsolete, Path("旧图")] public string before = "before";
        [Path("图")] public string now = "now";
    }

    private static IEnumerable<string> WithoutFields(ModVO mod)
    {
        var holder = mod.caType;
        foreach (var property in mod.propertyList)
        {
            if (property.name == "end")
                holder = mod.caType;
            else if (holder is not null && property.name != "" && property.type < (int)Enum_System.PropertyType.SysButton && !IsKnown(holder, property.name))
                yield return $"{holder.Name}.{property.name}";
            // Rows without a class of their own are maps.
            if (property.childVODic is not null)
                holder = (property.type == (int)Enum_System.PropertyType.Tree ? property.arg0 : property.arg1) as Type;
        }
    }

    private static bool IsKnown(Type holder, string key) =>
        CABase.FieldsOf(holder) is var fields && fields.ContainsKey(key)
        || fields.Values.Any(field => field.GetCustomAttributes(typeof(WithoutFieldAttribute), false).Any(attribute => ((WithoutFieldAttribute)attribute).Key == key))
        || WithoutField.Any(pair => pair.Key.IsAssignableFrom(holder) && pair.Value.Split(' ').Contains(key));

    private static IEnumerable<FieldInfo> FieldsOf(Type holder) =>
        CABase.FieldsOf(holder).Values.Where(field => field.DeclaringType != typeof(CABase));

    private static bool IsSaid(MemberInfo member) =>
        member.GetCustomAttributes(false).Any(attribute => attribute is PropertyAttribute or CountedAttribute or RegisteredByScriptsAttribute or ByFactoryAttribute);
}
