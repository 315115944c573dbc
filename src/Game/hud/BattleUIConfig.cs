/// <summary>The positions of the cards in a hand, and the durations of their movements.</summary>
public partial class BattleUIConfig
{
    private const int CardAreaWidth = 960;
    private const float CardRotateMax = 6;
    private const int CardYMax = -28;

    private static BattleUIConfig? _instance;

    public int shuffleCardsDelay = 60;
    public int dealCD = 10;
    public float dealCardTime = 0.6f;
    public float enableScale = 1.05f;
    public float cardEnableScaleTime = 0.1f;
    public float pressScale = 1.4f;
    public float pressEnableScale = 1.47f;
    public float unpressOffsetX = 25;
    public float unpressOffsetRZ = 1.5f;
    public float pressScaleTime = 0.2f;
    public int chosenCardOffsetY = 25;
    public float chosenCardTime = 0.1f;
    public int teamCardInterval = 394;

    /// <summary>Steps until a destroyed card is hidden and given back.</summary>
    public int cardDestroyDelayFrame = 10;

    public Dictionary<BattleOperationFactory.CardViewAction, CardViewOperationDelay> cardViewOperationIntervalFrameDic = null!;
    public float turn90Time = 0.16f;
    public float showTime = 0.32f;
    public float shuffleTime = 0.16f;

    /// <summary>A shuffle shows no more cards than this.</summary>
    public int shuffleCardMax = 20;

    public float toHandTime = 0.32f;
    public int toHandFrame = 46;
    public float deckToGraveTime = 0.15f;
    public Vector3 deckRotation = new(45, 0, 42);
    public Vector3 deckScale = new(0.35f, 0.35f, 1);
    public Vector3 graveRotation = new(45, 0, -42);
    public Vector3 graveScale = new(0.35f, 0.35f, 1);
    public Vector3 addBuffScale = new(1.4f, 1.4f, 1.4f);
    public float addBuffScaleTime = 0.2f;
    public float createCardTime = 0.5f;

    /// <summary>The places of each size of hand, the rightmost first.</summary>
    public Dictionary<int, List<CardPosition>> cardOriginPosition = null!;

    private int _largestHand;

    public BattleUIConfig() => Init();

    /// <summary>How far from the middle of the hand a card may lie.</summary>
    internal float HandHalfWidth => CardAreaWidth / 2f;

    public static BattleUIConfig instance => _instance ??= new BattleUIConfig();

    public void Init()
    {
        (cardOriginPosition, _largestHand) = ([], 0);
        SetCardViewOperationInterval();
    }

    /// <summary>Calculates the positions for all hands up to a size.</summary>
    public void CountCardPosition(int cardCount)
    {
        for (var size = _largestHand; size <= cardCount; size++)
            cardOriginPosition[size] = Fan(size);
        _largestHand = Math.Max(_largestHand, cardCount);
    }

    /// <summary>The place of a card in a hand, or in the next larger one that has such a place.</summary>
    public CardPosition GetCardPositionByCardIndex(int cardCount, int cardIndex)
    {
        for (var size = Math.Max(0, cardCount); size <= _largestHand; size++)
            if (cardOriginPosition.TryGetValue(size, out var places) && cardIndex >= 0 && cardIndex < places.Count)
                return places[cardIndex];
        Log.Warning($"手牌序号{cardIndex}超出手牌上限{_largestHand}");
        return cardOriginPosition.TryGetValue(_largestHand, out var largest) && largest.Count > 0 ? largest[^1] : default;
    }

    // Whole units, so that neighbours keep the same distance.
    private List<CardPosition> Fan(int size)
    {
        var half = size / 2;
        var isSmall = size <= 5;
        var step = CardAreaWidth / (isSmall ? 6 : size) - 1;
        var drop = CardYMax / (isSmall ? 3 : half);
        var turn = CardRotateMax / (isSmall ? 3 : half);
        var places = new List<CardPosition>(size);
        for (var index = 0; index < size; index++)
            places.Add(size % 2 == 1 ? Odd(index - half) : Even(index < half ? index - half : index - half + 1));
        return places;

        CardPosition Odd(int off) => new(-off * step, off == 0 ? -5 : Math.Abs(off) * drop, turn * off);

        // No card lies in the middle.
        CardPosition Even(int off) => new(-Math.Sign(off) * ((Math.Abs(off) - 1) * step + step / 2), (Math.Abs(off) - 1) * drop, turn * off);
    }

    /// <summary>The place of one card in its hand.</summary>
    public readonly record struct CardPosition(Vector3 position, Vector3 rotation)
    {
        public CardPosition(float x, float y, float turn) : this(new(x, y, 0), new(0, 0, turn)) { }
    }
}
