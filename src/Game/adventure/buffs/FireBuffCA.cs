/// <summary>Burns for some seconds.</summary>
public class FireBuffCA : AdvBuffCA
{
    public double stillTime;

    /// <summary>Each second.</summary>
    public int damage;
}
