/// <summary>Spawns creatures around it, and replaces each caught one after a pause.</summary>
public class CreatureNest : Component, IResGCKey
{
    private const int Caught = 2;

    private readonly List<Creature> _living = [];
    private float _pause;

    public string template { get; set; } = "";

    public int number { get; set; } = 3;

    /// <summary>The radius in which creatures spawn.</summary>
    public float range { get; set; } = 3;

    /// <summary>The pause in seconds.</summary>
    public float rest { get; set; } = 20;

    protected override void OnFrame()
    {
        for (var index = _living.Count - 1; index >= 0; index--)
            if (_living[index].Owner.LocalScale.x < 0.01f)
                Take(index);
        _pause -= Clock.Delta;
        if (_living.Count >= number || _pause > 0)
            return;
        var creature = Arena.Show(template, this);
        creature.Position = Owner.Position + Arena.Around(range);
        _living.Add(creature.Get<Creature>()!);
    }

    private void Take(int index)
    {
        _living[index].Owner.Destroy();
        _living.RemoveAt(index);
        _pause = rest;
        EndlessManager.Inst?.TakeRes(Caught, 1);
    }
}
