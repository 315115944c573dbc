/// <summary>The record of a model in space.</summary>
public class UnitViewModelCA : UnitViewCA
{
    public string resUrl = "";
    /// <summary>
    /// Set by the same properties as for figures, in UnitViewFactory.RegHitColour.
    /// </summary>
    public bool useSpecialBeHitColor;
    public int r;
    public int g;
    public int b;
    public int a;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        // Adds the model's own path to the shadow that the base has handed over.
        handler.AddRes(resUrl);
    }
}
