/// <summary>Lets creatures fly about near it; for each one that is caught another comes after a while.</summary>
public class CreatureNest : Component, IResGCKey
{
    private const int Caught = 2;

    private readonly List<Creature> living = [];
    private float pause;

    public string template { get; set; } = "";

    public int number { get; set; } = 3;

    /// <summary>How far from it they begin.</summary>
    public float range { get; set; } = 3;

    /// <summary>Seconds until the next one comes.</summary>
    public float rest { get; set; } = 20;

    protected override void OnFrame()
    {
        for (var index = living.Count - 1; index >= 0; index--)
            if (living[index].Owner.LocalScale.x < 0.01f)
                Take(index);
        pause -= Clock.Delta;
        if (living.Count >= number || pause > 0)
            return;
        var creature = Arena.Show(template, this);
        creature.Position = Owner.Position + Arena.Around(range);
        living.Add(creature.Get<Creature>()!);
    }

    private void Take(int index)
    {
        living[index].Owner.Destroy();
        living.RemoveAt(index);
        pause = rest;
        EndlessManager.Inst?.TakeRes(Caught, 1);
    }
}
