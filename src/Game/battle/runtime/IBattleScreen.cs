/// <summary>What a battle tells its screen at the very moment; the screen reads everything else in its own steps. A battle without a window has no screen.</summary>
internal interface IBattleScreen
{
    /// <summary>The number of cards whose move is shown when the deck is shuffled.</summary>
    int ShuffledCards { get; }

    /// <summary>The crew and its cards are there.</summary>
    void InitCardView();

    void OnState(BattleControlManager.State state);

    /// <param name="weather">The weather's record, or null when it has ended.</param>
    void ShowWeather(WeatherBaseCA? weather, bool isSecond);

    /// <summary>A card leaves the hand, so the player can't hold it any longer.</summary>
    void CheckPressedCardDestroy(CardProperty cardProperty);

    /// <summary>Shows a move of a card after those before it.</summary>
    void AddCardViewOperation(BattleOperationCardView operation);

    void GameOver();

    /// <summary>Shows the end of the prologue in place of a result.</summary>
    void ShowEndCG(Action callback);
}
