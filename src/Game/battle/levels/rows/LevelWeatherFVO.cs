/// <summary>One weather of a list.</summary>
public class LevelWeatherFVO
{
    public FactoryOrder weatherId = new();
}
