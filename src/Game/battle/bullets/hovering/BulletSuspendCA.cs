/// <summary>The record of a bullet that hovers beside its owner.</summary>
public class BulletSuspendCA : BulletBaseCA
{
    /// <summary>What happens when it fires.</summary>
    public FactoryOrder frameEvent = new();

    public FactoryOrder showSoundId = new();
    public bool isForever;
    public int durationFrame;

    /// <summary>Fires when its time is up; otherwise it just goes.</summary>
    public bool isActive;

    public FactoryOrder suspendView = new();

    /// <summary>Which of the owner's rings it joins, from 1.</summary>
    public int controllerIndex;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(suspendView);
    }
}
