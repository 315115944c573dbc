/// <summary>A place beside the road that exists as long as the map does, and stops the train when it is clicked.</summary>
public abstract class LastingClickEvent(TrainClickLevelEventCA ca) : TrainClickLevelEvent(ca)
{
    /// <summary>The area that the place belongs to.</summary>
    public new int AreaId { get; private set; }

    public void SetAreaId(int areaId) => AreaId = areaId;

    public override void LoadRes()
    {
        if (Alive(_instance))
            View!.SetActive(true);
        else
            Show();
    }

    protected sealed override void Report()
    {
        Tell();
        StopTrain();
    }

    /// <summary>Tells the scripts that the player has clicked it.</summary>
    protected abstract void Tell();
}
