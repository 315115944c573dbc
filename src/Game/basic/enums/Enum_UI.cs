/// <summary>Enumerations of the battle screen.</summary>
public static class Enum_UI
{
    /// <summary>
    /// The enemy members repeat the ally ones in the same order, six places on: AllyHA is 3,
    /// EnemyHA 9. Keep both halves in step.
    /// </summary>
    public enum BattleInfoType
    {
        AllyNA, AllySA, AllyRA, AllyHA, AllyImmune, AllyAbsorb, EnemyNA, EnemySA, EnemyRA, EnemyHA, EnemyImmune,
        EnemyAbsorb,
    }

    public enum BattleUIStatus
    {
        Invisible, StartTween, Ready,
    }
}
