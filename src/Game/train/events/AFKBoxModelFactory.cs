/// <summary>The records of how boxes beside the road look.</summary>
public class AFKBoxModelFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大世界宝箱工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("TrainBoxModel", null, typeof(TrainBoxModelCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Word("path", "路径");
        foreach (var (part, label) in new[] { ("Center", "中心"), ("Size", "尺寸") })
            foreach (var axis in "XYZ")
                schema.Number($"bounds{part}{axis}", $"边框{label}{char.ToLowerInvariant(axis)}值", "1");
    }
}
