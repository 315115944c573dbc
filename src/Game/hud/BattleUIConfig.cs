/// <summary>Where everything on the battle's screen has its place.</summary>
public class BattleUIConfig
{
    public static BattleUIConfig instance { get; } = new();

    public void CountCardPosition(int cardNum) { }
}
