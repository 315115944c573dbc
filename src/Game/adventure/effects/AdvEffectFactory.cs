/// <summary>The records of the arena's effects.</summary>
public class AdvEffectFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险特效";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 5;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvEffect", typeof(AdvEffect), typeof(AdvEffectCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Number("stillTime", "持续时长", "0");
        schema.Word("modelUrl", "特效路径");
        schema.Word("model2Url", "附属路径");
        schema.Reference("resPath", "后续特效", "AdvEffectFactory");
    }
}
