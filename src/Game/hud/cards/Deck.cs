using System.Globalization;

/// <summary>The pile of cards that are still to be drawn, and the time until the next one is drawn automatically.</summary>
public class Deck
{
    private const float CardNumMax = 40;

    private readonly SceneObject _transform;
    private readonly Label _deckCardNum;
    private readonly List<Image> _deckCards = [];

    /// <summary>For each picture of a card: the smallest deck that shows it.</summary>
    private readonly List<int> _deckNumList = [];
    private readonly Image _drawCardCD;
    private readonly Label _deckCardCDNum;
    private int _shownNum = -1;
    private int _shownTenths = -1;

    public Deck(SceneObject transform)
    {
        _transform = transform;
        _deckCardNum = transform.Part<Label>("CardNum");
        _drawCardCD = transform.Part<Image>("ScaleUnit/DrawCardCD");
        _deckCardCDNum = transform.Part<Label>("DrawCDNum");
        var cards = transform.Part("ScaleUnit/Cards");
        var (least, step) = (0f, CardNumMax / Math.Max(1, cards.ChildCount));
        for (var index = 0; index < cards.ChildCount; index++, least += step)
        {
            _deckCards.Add(cards.Part<Image>(index.ToString(CultureInfo.InvariantCulture)));
            _deckNumList.Add(index == 0 ? 1 : (int)least);
        }
    }

    private bool HasCards => _deckCards.Count > 0 && _deckCards[0].IsActiveAndEnabled;

    public Vector3 GetLocalPosition() => _transform.LocalPosition;

    public void SetCardNum(int cardNum)
    {
        if (cardNum != _shownNum)
        {
            _shownNum = cardNum;
            _deckCardNum.Owner.SetActive(cardNum > 0);
            _deckCardNum.Text = cardNum.ToString(CultureInfo.InvariantCulture);
            for (var index = 0; index < _deckCards.Count; index++)
                _deckCards[index].Owner.SetActive(cardNum >= _deckNumList[index]);
        }
        _drawCardCD.Owner.SetActive(HasCards);
    }

    /// <summary>Shows how much of the time is left, as a share and in seconds.</summary>
    public void SetDrawCardCDPercent(float percent, int drawInterval)
    {
        _drawCardCD.FillAmount = percent;
        _deckCardCDNum.Owner.SetActive(percent > 0 && _drawCardCD.IsActiveAndEnabled);
        var tenths = (int)MathF.Round(drawInterval * percent * GameSetting.Instance.frameTime * 10, MidpointRounding.AwayFromZero);
        if (tenths == _shownTenths)
            return;
        _shownTenths = tenths;
        _deckCardCDNum.Text = (tenths / 10f).ToString("0.0", CultureInfo.InvariantCulture);
    }

    /// <summary>The next screen has a deck of its own.</summary>
    public void Destroy() => _deckCards.Clear();
}
