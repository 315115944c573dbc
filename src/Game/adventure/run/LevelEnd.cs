namespace Adv;

/// <summary>Ends the level when the boss has died: opens the exit, and shows the result to a player who walks through.</summary>
public class LevelEnd : Component
{
    private const float Reach = 1.3f;

    /// <summary>More than the distance that the boss keeps while he fights, or he would come in sight and go out of it all the time.</summary>
    private const float Sight = 10;

    /// <summary>The resource that the boss drops, and how much of it.</summary>
    private const int Dust = 2;
    private const int Spoils = 3;

    private Enemy? _boss;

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
        if (level.isResultShown)
            return;
        if (!Alive(_boss))
            _boss = game.enemiesList.Find(unit => unit.ca.unitType == nameof(enAdvEnemyType.Boss))?.ctrl;
        var opponent = Alive(_boss) && _boss.Owner.Active && Vector3.Distance(_boss.Owner.Position, player.Owner.Position) < Sight ? _boss.Owner : null;
        EndlessManager.Inst?.SetBossSeen(opponent is not null);
        game.cameraControl?.opponent = opponent;
        if (!level.isOver && _boss is { isDeath: true })
        {
            level.PassLevel();
            for (var piece = 0; piece < Spoils; piece++)
                EndlessManager.Inst?.TakeRes(Dust, 1);
        }
        if (!player.isDeath && game.door is { Active: true } door && Vector3.Distance(door.Position, player.Owner.Position) <= Reach)
            level.ShowResult();
    }
}
