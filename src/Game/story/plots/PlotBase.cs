/// <summary>A step of a story. The dialogue screen plays it.</summary>
public class PlotBase(PlotBaseCA ca) : Product(ca);

/// <summary>Lines of one or more speakers.</summary>
public class PlotText(PlotTextCA ca) : PlotBase(ca)
{
    public new PlotTextCA ca => (PlotTextCA)base.ca;
}

/// <summary>Shows or hides what lies behind the speakers.</summary>
public class PlotSetMaskAndBg(PlotSetMaskAndBgCA ca) : PlotBase(ca)
{
    public new PlotSetMaskAndBgCA ca => (PlotSetMaskAndBgCA)base.ca;
}
