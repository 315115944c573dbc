namespace tarn.home;

/// <summary>How rare furniture is.</summary>
public enum HomeRarityType
{
    White, Blue, Purple, Golden,
}
