/// <summary>The ram in front of the first coach.</summary>
public class HomeStrike(HomeStrikeCA ca) : HomeWeapon(ca)
{
    public new HomeStrikeCA ca => (HomeStrikeCA)base.ca;

    /// <summary>Which of the player's rams it is.</summary>
    public string Uid { get; private set; } = "";

    public void SetUid(string strikeUid) => Uid = strikeUid;
}
