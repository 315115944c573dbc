/// <summary>The daily and event sign-ins.</summary>
public class SigninConfigCA : ConfigCA
{
    public List<DailySigninListFVO> dailySigninList = [];
    public List<ActiveSigninListFVO> activeSigninList = [];
}
