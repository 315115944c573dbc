namespace tarn.home;

/// <summary>A kind of coach that somebody likes.</summary>
public class FavoriteCoachFVO
{
    public FactoryOrder coachType = new();
    public int weight;
}
