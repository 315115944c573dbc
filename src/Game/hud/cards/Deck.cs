using System.Globalization;

/// <summary>The pile of cards that are still to be drawn, and the time until the next one is drawn automatically.</summary>
public class Deck
{
    private const float CardCountMax = 40;

    private readonly SceneObject _transform;
    private readonly Label _count;
    private readonly List<Image> _deckCards = [];

    /// <summary>For each picture of a card: the smallest deck that shows it.</summary>
    private readonly List<int> _smallestDecks = [];
    private readonly Image _cooldown;
    private readonly Label _cooldownText;
    private int _shownCount = -1;
    private int _shownTenths = -1;

    public Deck(SceneObject transform)
    {
        _transform = transform;
        _count = transform.Part<Label>("CardNum");
        _cooldown = transform.Part<Image>("ScaleUnit/DrawCardCD");
        _cooldownText = transform.Part<Label>("DrawCDNum");
        var cards = transform.Part("ScaleUnit/Cards");
        var (least, step) = (0f, CardCountMax / Math.Max(1, cards.ChildCount));
        for (var index = 0; index < cards.ChildCount; index++, least += step)
        {
            _deckCards.Add(cards.Part<Image>(index.ToString(CultureInfo.InvariantCulture)));
            _smallestDecks.Add(index == 0 ? 1 : (int)least);
        }
    }

    private bool HasCards => _deckCards.Count > 0 && _deckCards[0].IsActiveAndEnabled;

    public Vector3 GetLocalPosition() => _transform.LocalPosition;

    public void SetCardNum(int cardCount)
    {
        if (cardCount != _shownCount)
        {
            _shownCount = cardCount;
            _count.Owner.SetActive(cardCount > 0);
            _count.Text = cardCount.ToString(CultureInfo.InvariantCulture);
            for (var index = 0; index < _deckCards.Count; index++)
                _deckCards[index].Owner.SetActive(cardCount >= _smallestDecks[index]);
        }
        _cooldown.Owner.SetActive(HasCards);
    }

    /// <summary>Shows how much of the time is left, as a share and in seconds.</summary>
    public void SetDrawCardCDPercent(float percent, int drawInterval)
    {
        _cooldown.FillAmount = percent;
        _cooldownText.Owner.SetActive(percent > 0 && _cooldown.IsActiveAndEnabled);
        var tenths = (int)MathF.Round(drawInterval * percent * GameSetting.Instance.frameTime * 10, MidpointRounding.AwayFromZero);
        if (tenths == _shownTenths)
            return;
        _shownTenths = tenths;
        _cooldownText.Text = (tenths / 10f).ToString("0.0", CultureInfo.InvariantCulture);
    }

    /// <summary>The next screen has a deck of its own.</summary>
    public void Destroy() => _deckCards.Clear();
}
