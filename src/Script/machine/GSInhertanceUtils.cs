namespace as3.loomMVC.gs;

/// <summary>Records which script another one inherits from.</summary>
public class GSInhertanceUtils : AirObject
{
    private static GSInhertanceUtils? _instance;

    public static GSInhertanceUtils getInstance() => _instance ??= new();

    public virtual string setLiteralInhertance(string child, string super) => throw new Error(Error.Unsupported);

    public virtual Seq<object?> setRuntimeInhertance(Seq<object?> child, Seq<object?> super)
    {
        AssembledScript.Meta(child)["super"] = super;
        return child;
    }
}
