/// <summary>The daily sign-ins of a year.</summary>
public class DailySigninListFVO
{
    public FactoryOrder janSigninId = new();
    public FactoryOrder febSigninId = new();
    public FactoryOrder marSigninId = new();
    public FactoryOrder aprSigninId = new();
    public FactoryOrder maySigninId = new();
    public FactoryOrder juneSigninId = new();
    public FactoryOrder julySigninId = new();
    public FactoryOrder augSigninId = new();
    public FactoryOrder septSigninId = new();
    public FactoryOrder octSigninId = new();
    public FactoryOrder novSigninId = new();
    public FactoryOrder decSigninId = new();
}
