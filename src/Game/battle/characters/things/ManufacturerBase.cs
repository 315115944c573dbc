/// <summary>A maker of equipment.</summary>
public class ManufacturerBase(ManufacturerBaseCA ca) : Product(ca)
{
    public new ManufacturerBaseCA ca = ca;
}
