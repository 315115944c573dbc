/// <summary>Enumerations of chapters.</summary>
public static class Enum_Chapter
{
    public enum Enum_Score
    {
        S, A, B, C, D,
    }
}
