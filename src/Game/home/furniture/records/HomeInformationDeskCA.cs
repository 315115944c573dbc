namespace tarn.home;

/// <summary>The desk at which passengers ask.</summary>
public class HomeInformationDeskCA : HomeFurnitureCA;
