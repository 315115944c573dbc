/// <summary>The daily and event sign-ins.</summary>
public class SigninConfig(SigninConfigCA ca) : ConfigBase<SigninConfigCA>(ca);

/// <summary>The daily and event sign-ins.</summary>
public class SigninConfigCA : ConfigCA
{
    [Heading("每日签到")]
    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.DailySigninDetail))]
    [Property("每日签到")] public List<DailySigninListFVO> dailySigninList = [];

    [Heading("活动签到")]
    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.NormalSigninDetail))]
    [Obsolete, Property("活动签到")] public List<ActiveSigninListFVO> activeSigninList = [];
}

/// <summary>One event sign-in.</summary>
public class ActiveSigninListFVO
{
    [Obsolete, Reference<SigninFactory>("活动签到id")] public FactoryOrder activeSigninId = new();
    [Obsolete, Translated("活动注释")] public string activeAnnotation = "请输入";
}

/// <summary>The daily sign-ins of a year.</summary>
public class DailySigninListFVO
{
    [Reference<SigninFactory>("一月签到id")] public FactoryOrder janSigninId = new();
    [Reference<SigninFactory>("二月签到id")] public FactoryOrder febSigninId = new();
    [Reference<SigninFactory>("三月签到id")] public FactoryOrder marSigninId = new();
    [Reference<SigninFactory>("四月签到id")] public FactoryOrder aprSigninId = new();
    [Reference<SigninFactory>("五月签到id")] public FactoryOrder maySigninId = new();
    [Reference<SigninFactory>("六月签到id")] public FactoryOrder juneSigninId = new();
    [Reference<SigninFactory>("七月签到id")] public FactoryOrder julySigninId = new();
    [Reference<SigninFactory>("八月签到id")] public FactoryOrder augSigninId = new();
    [Reference<SigninFactory>("九月签到id")] public FactoryOrder septSigninId = new();
    [Reference<SigninFactory>("十月签到id")] public FactoryOrder octSigninId = new();
    [Reference<SigninFactory>("十一月签到id")] public FactoryOrder novSigninId = new();
    [Reference<SigninFactory>("十二月签到id")] public FactoryOrder decSigninId = new();
}
