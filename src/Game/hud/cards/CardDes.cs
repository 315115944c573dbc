/// <summary>A place for the description of a card. It stays hidden, since the description is shown on a panel of its own.</summary>
public class CardDes : Component
{
    public void SetActive(bool isActive) => Owner.SetActive(isActive);

    /// <summary>Kept for existing callers; has no visible effect.</summary>
    public void SetCard(CardProperty cardProperty, int captain) { }

    protected override void OnCreated()
    {
        Owner.Find("LeaderCondition")?.SetActive(false);
        for (var index = 0; Owner.Find("TagDetail" + index) is { } row; index++)
            row.SetActive(false);
    }
}
