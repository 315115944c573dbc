namespace Simple.BehaviorTree;

/// <summary>Finds some free cell that the owner can walk to.</summary>
public class FindRandomTile : Question<FindRandomTileCA>
{
    protected override bool Test(FindRandomTileCA cfg)
    {
        if (Me is not { curTile: { } here } me || Home?.GetRandomWalkTile(here.roomIdx) is not { } found || !me.HasWay(found))
            return false;
        SetValue(cfg.tile, found);
        return true;
    }
}
