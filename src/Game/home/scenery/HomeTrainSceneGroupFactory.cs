/// <summary>The landscapes along the line.</summary>
public class HomeTrainSceneGroupFactory : FactoryBase
{
    private static readonly (string Key, string Label, string Speed)[] Layers =
    [
        ("sky", "天空组", "6"), ("far", "远景组", "60"), ("far2", "远景2组", "100"), ("mid", "中景组", "1200"),
        ("mid2", "中景2组", "1500"), ("road", "铁路组", "2000"), ("near", "近景组", "3000"),
    ];

    public override void Init()
    {
        base.Init();
        nameCN = "火车场景组";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("火车场景组", typeof(HomeTrainSceneGroup), typeof(HomeTrainSceneGroupCA));
    }
}
