/// <summary>The daily and event sign-ins.</summary>
public class SigninConfig(SigninConfigCA ca) : ConfigBase<SigninConfigCA>(ca);

/// <summary>The daily and event sign-ins.</summary>
public class SigninConfigCA : ConfigCA
{
    public List<DailySigninListFVO> dailySigninList = [];
    public List<ActiveSigninListFVO> activeSigninList = [];
}

/// <summary>One event sign-in.</summary>
public class ActiveSigninListFVO
{
    public FactoryOrder activeSigninId = new();
    public string activeAnnotation = "";
}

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
