// What the battle tells the screen.
public partial class BattleUI : IBattleScreen
{
    int IBattleScreen.ShuffledCards => BattleUIConfig.instance.shuffleCardMax;

    void IBattleScreen.OnState(BattleControlManager.State state)
    {
        if (state == BattleControlManager.State.StartFightDelay)
            PlayAnimation("BattleUI_IN");
        else if (state == BattleControlManager.State.Victory)
        {
            PlayAnimation("BattleUI_OUT");
            HideHealth();
        }
    }

    void IBattleScreen.ShowWeather(WeatherBaseCA? weather, bool isSecond) => this.weather?.SetWeatherUIDetails(weather, !isSecond);

    void IBattleScreen.GameOver()
    {
        SetActive(false);
        HideHealth();
        // A drag's marks lie in the world, where they would stay.
        PutBack();
    }

    // The bars lie in the world: they would cross the cheering crew, and show behind a story.
    private void HideHealth() => hpBarArea?.SetActive(false);
}
