/// <summary>A place for the description of a card. The player reads it on a panel of its own, and this one stays hidden.</summary>
public class CardDes : Component
{
    private readonly List<TagDetail> _tagDetailList = [];

    public void SetActive(bool isActive) => Owner.SetActive(isActive);

    /// <summary>Kept for whoever asks; it shows nothing.</summary>
    public void SetCard(CardProperty cardProperty, int captain) { }

    protected override void OnCreated()
    {
        Owner.Find("LeaderCondition")?.SetActive(false);
        for (var index = 0; Owner.Find("TagDetail" + index) is { } row; index++)
        {
            _tagDetailList.Add(new TagDetail(row));
            row.SetActive(false);
        }
    }
}
