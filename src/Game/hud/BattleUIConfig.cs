/// <summary>Where everything on the battle's screen has its place.</summary>
public class BattleUIConfig
{
    /// <summary>A shuffle shows no more cards than this.</summary>
    public int shuffleCardMax = 20;

    public static BattleUIConfig instance { get; } = new();

    public void CountCardPosition(int cardNum) { }
}
