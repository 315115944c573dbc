namespace GenWorld;

/// <summary>A cell of the terrain: its ground, and what grows on it.</summary>
public class Chunk
{
    public SceneObject? chunk { get; }

    public Vector2 position { get; }

    public Chunk(Vector2 position, SceneObject? ground, float worldSize, float cellSize, SceneObject parent, HexagonWorld.Grid grid, Random random)
    {
        (chunk, this.position) = (ground, position);
        if (ground is null)
            return;
        ground.SetParent(parent);
        ground.Position = new(position.x, ground.Position.y, position.y);
        ground.LocalScale = Vector3.One * worldSize;
        if (ground.Get<Tile>() is { initialized: false } tile)
            tile.Grow(position / (worldSize * cellSize), grid, random);
    }

    public bool IsVisible() => Alive(chunk) && chunk.ActiveSelf;

    public void UpdateChunk(float distance = 0) => SetVisible(true);

    public void SetVisible(bool visible)
    {
        if (Alive(chunk))
            chunk.SetActive(visible);
    }
}

/// <summary>The ground of a cell.</summary>
public class Tile : Component
{
    public List<FoliageLayer> foliageLayersSupported = [];

    /// <summary>From the first child to the middle of its upper side.</summary>
    public Vector3 truePivotOffset;

    /// <summary>The position for objects on the tile.</summary>
    public Vector3 TruePivot => Owner.Position + truePivotOffset * Owner.LocalScale.x;

    /// <summary>Whether planting is done, even if nothing grows here.</summary>
    public bool initialized { get; private set; }

    public Vector3 CalculateTruePivotOffset()
    {
        if (Owner.Children.FirstOrDefault() is not { } ground)
            return truePivotOffset = Vector3.Zero;
        var bounds = ground.Get<MeshRenderer>()?.Bounds ?? default;
        return truePivotOffset = bounds.Centre + Vector3.Up * (bounds.Size.y / 2) - ground.Position;
    }

    /// <summary>Plants what grows best here.</summary>
    public void Grow(Vector2 place, HexagonWorld.Grid grid, Random random)
    {
        initialized = true;
        var best = foliageLayersSupported.Select(layer => (Layer: layer, Strength: layer.layerNoise.Sample(place)))
            .Where(found => found.Strength > Math.Max(0, found.Layer.threshold)).OrderByDescending(found => found.Strength).FirstOrDefault().Layer;
        if (best?.PickTemplate(random) is not { } template)
            return;
        var plant = template.Instantiate(Owner);
        plant.LocalPosition = Vector3.Zero;
        plant.LocalEulerAngles = new(0, grid == HexagonWorld.Grid.Square ? 90 * random.Next(3) : 60 * random.Next(5), 0);
    }
}
