namespace tarn.home;

/// <summary>A furnished room.</summary>
public class HomeTemplate(HomeTemplateCA ca) : Product(ca);
