namespace tarn.home;

/// <summary>The desk at which passengers ask.</summary>
public class HomeInformationDesk(HomeInformationDeskCA ca) : HomeFurniture(ca)
{
    public new HomeInformationDeskCA ca => (HomeInformationDeskCA)base.ca;
}

/// <summary>The desk at which passengers ask.</summary>
public class HomeInformationDeskCA : HomeFurnitureCA;
