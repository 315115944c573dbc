/// <summary>Enumerations of the home in the train. The game doesn't use this.</summary>
public static class Enum_Home
{
    public enum CoachType
    {
        Locomotive, PrepareCoach, Lounge, Restaurant, Workshop, ExhibitionCenter, IntelligenceCenter,
    }
}
