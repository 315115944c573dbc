namespace tarn.home;

/// <summary>An animal in the coaches.</summary>
public class HomePet(HomePetCA ca) : HomeCharacter(ca);
