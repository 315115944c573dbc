/// <summary>Enumerations of the home in the train.</summary>
public static class Enum_Home
{
    public enum CoachType
    {
        Locomotive, PrepareCoach, Lounge, Restaurant, Workshop, ExhibitionCenter, IntelligenceCenter,
    }
}
