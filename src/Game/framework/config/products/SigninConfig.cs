/// <summary>The daily and event sign-ins.</summary>
public class SigninConfig : ConfigBase
{
    public new SigninConfigCA ca = null!;

    public SigninConfig(SigninConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (SigninConfigCA)base.ca;
    }
}
