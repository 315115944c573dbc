using System.Xml;

/// <summary>The records of units' views, in battle and in the portraits of other screens.</summary>
public class UnitViewFactory : FactoryBase
{
    internal const string Figure = "Skel";
    internal const string Fighting = $"{Figure},{Model}";

    private const string Portrait = "立绘Skel";
    private const string Model = "3D";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "角色视图";
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        RegMod(Figure, typeof(UnitViewSkel), typeof(UnitViewSkelCA));
        RegMod(Portrait, typeof(UnitViewSkel), typeof(UnitViewSkelCA));
        RegMod(Model, typeof(UnitViewModel), typeof(UnitViewModelCA));
    }

    public static string ShowPortrait(XmlElement row) => row["plotResUrl"] is { InnerText: "" } ? "配置素材空" : "立绘资源";

    /// <summary>The names of a skeleton's animations, by the id of its view; empty when there is no such skeleton.</summary>
    internal static string[] AnimationsOf(string? viewId) => FigureOf(viewId) is { } figure ? [.. figure.AnimationNames] : [];

    internal static SkeletonData? FigureOf(string? viewId) =>
        int.TryParse(viewId, out var id) && id > 0 && Partner.Factory<UnitViewFactory>() is var factory && factory.HasRecord(id) && factory.GetCA<CABase>(id) is UnitViewSkelCA view
            ? Partner.ManagerOrNone<ResManager>()?.GetSkeletonData(view.resDir)
            : null;
}
