/// <summary>A unit drawn as a model in space.</summary>
public class UnitViewModel : UnitView
{
    public new UnitViewModelCA ca = null!;

    public UnitViewModel(UnitViewModelCA ca) : base(ca) { }
}
