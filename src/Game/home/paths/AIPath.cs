namespace tarn.home;

/// <summary>The cells that a character still has to walk to. The game doesn't use this.</summary>
public class AIPath
{
    public Queue<TileVO> path = new();

    public void SetPath(TileVO[] cells) => path = new(cells);

    public TileVO? GoNext() => path.TryDequeue(out var next) ? next : null;
}
