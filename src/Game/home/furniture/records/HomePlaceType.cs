namespace tarn.home;

/// <summary>Where furniture goes.</summary>
public enum HomePlaceType
{
    Floor, Wall,
}
