/// <summary>A lamp in the wood or on a map. The shaders "Dusk" and "Map" show full colours only around lamps.</summary>
public class Lantern : Component
{
    private static readonly string[] Names = [.. Enumerable.Range(1, 8).Select(number => $"_Lamp{number}")];
    private static readonly List<Lantern> All = [];

    private float _playerDistance;

    /// <summary>The radius of its light.</summary>
    public float reach { get; set; } = 4;

    /// <summary>By how much of its radius the light flickers.</summary>
    public float flicker { get; set; } = 0.04f;

    protected override void OnEnabled() => All.Add(this);

    protected override void OnDisabled()
    {
        All.Remove(this);
        if (All.Count == 0)
            foreach (var name in Names)
                Graphics.Globals.Set(name, new Vector4());
    }

    // The first lamp sets the shader uniforms for all.
    protected override void OnAfterFrame()
    {
        if (All[0] != this)
            return;
        SortByDistance();
        for (var index = 0; index < Names.Length; index++)
            Graphics.Globals.Set(Names[index], index < All.Count ? All[index].Shine(index) : new());
    }

    private static void SortByDistance()
    {
        if (All.Count <= Names.Length || Adv.GameManager.Inst?.player is not { } player || !Alive(player))
            return;
        foreach (var lamp in All)
            lamp._playerDistance = Vector3.Distance(lamp.Owner.Position, player.Position) - lamp.reach;
        All.Sort((one, other) => one._playerDistance.CompareTo(other._playerDistance));
    }

    private Vector4 Shine(int number)
    {
        var place = Owner.Position;
        var flame = MathF.Sin(Clock.Flow * 7.3f + number * 2) * MathF.Sin(Clock.Flow * 3.1f + number);
        return new(place.x, place.y, place.z, reach * (1 + flicker * flame));
    }
}
