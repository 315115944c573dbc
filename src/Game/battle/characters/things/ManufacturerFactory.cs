/// <summary>The records of the makers of equipment.</summary>
public class ManufacturerFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "制造商";
    }

    public override void RegMods() => RegMod("基础制造商", typeof(ManufacturerBase), typeof(ManufacturerBaseCA));

    public override void RegProperties()
    {
        base.RegProperties();
        // The names passed below must match the fields of ManufacturerBaseCA; they are plain
        // strings, so the compiler does not notice when a field is renamed.
        var schema = new ModSchema(this, "");
        schema.Translated("name", "名称");
        schema.Picture("icon", "图标", "96|96");
    }
}
