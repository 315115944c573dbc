namespace Adv;

/// <summary>Ends the level when the boss has died: fells the other foes, opens the exit, and shows the result to a player who walks through.</summary>
public class LevelEnd : Component
{
    private const float Reach = 1.3f;

    /// <summary>More than the distance that the boss keeps while he fights, or he would come in sight and go out of it all the time.</summary>
    private const float Sight = 10;

    /// <summary>The resource that the boss drops, and how much of it.</summary>
    private const int Dust = 2;
    private const int Spoils = 3;

    /// <summary>For how long the exit is shown before it lets the player out, who may stand beside it already.</summary>
    private const float Patience = 2.5f;

    private Enemy? _boss;
    private float _openTime;

    /// <summary>Whether the exit lets the player out.</summary>
    internal bool IsOpen => _openTime > Patience;

    /// <summary>The result's texts for a player who has won, who has died, and who leaves early.</summary>
    public SceneObject? won { get; set; }
    public SceneObject? lost { get; set; }
    public SceneObject? gone { get; set; }

    protected override void OnFrame()
    {
        if (GameManager.Inst is not { c_player: { levelManager: { } level } player } game)
            return;
        won?.SetActive(!player.isDeath && level.isOver);
        lost?.SetActive(player.isDeath);
        gone?.SetActive(!player.isDeath && !level.isOver);
        // The result pauses the arena, too.
        if (OEF.Instance.isSysPause)
            return;
        if (!Alive(_boss))
            _boss = game.enemiesList.Find(unit => unit.ca.unitType == nameof(enAdvEnemyType.Boss))?.ctrl;
        var opponent = Alive(_boss) && _boss.Owner.Active && Vector3.Distance(_boss.Owner.Position, player.Owner.Position) < Sight ? _boss.Owner : null;
        EndlessManager.Inst?.SetBossSeen(opponent is not null);
        game.cameraControl?.opponent = opponent;
        if (!level.isOver && _boss is { isDeath: true })
        {
            EndFight(game, player);
            level.PassLevel();
            for (var piece = 0; piece < Spoils; piece++)
                EndlessManager.Inst?.TakeRes(Dust, 1);
        }
        if (game.door is not { Active: true } door)
            return;
        _openTime += Clock.Delta;
        if (!player.isDeath && IsOpen && Vector3.Distance(door.Position, player.Owner.Position) <= Reach)
            level.ShowResult();
    }

    /// <summary>Nobody loses a level that is won: the other foes fall, no more of them come, and the shots that still fly do no harm.</summary>
    private static void EndFight(GameManager game, AdvPlayer player)
    {
        player.attackMode.isInvincible = true;
        game.mapCreator?.Recycle();
        foreach (var foe in game.Living())
            foe.Dead();
    }
}
