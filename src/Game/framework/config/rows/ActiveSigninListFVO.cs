/// <summary>One event sign-in.</summary>
public class ActiveSigninListFVO
{
    public FactoryOrder activeSigninId = new();
    public string activeAnnotation = "";
}
