/// <summary>Gives a buff to the acting unit.</summary>
public class FrameEventAddBuffToSelf : FrameEventBase
{
    public FrameEventAddBuffToSelf(FrameEventAddBuffToSelfCA ca) : base(ca) { }

    public override void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        base.Excute(snapshot, xSN, y_SN, z_SN);
        GiveBuff(owner!, owner!);
    }
}

/// <summary>The record of a buff for the acting unit.</summary>
public class FrameEventAddBuffToSelfCA : FrameEventCA;
