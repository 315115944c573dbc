/// <summary>The cameras of the station store.</summary>
public class CityStoreConfig(CityStoreConfigCA ca) : ConfigBase(ca);
