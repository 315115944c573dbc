namespace as3.loomMVC.gs;

/// <summary>The operations of a formula, which is evaluated on its own stack.</summary>
public class Enum_GSFormularCommand : AirObject
{
    public const int push1 = 1;
    public const int pushv1 = 2, pushLocal1 = 2;
    public const int pushReg0 = 3;
    public const int pushRec1 = 4;
    public const int add0 = 16;
    public const int sub0 = 17;
    public const int mul0 = 18;
    public const int div0 = 19;
    public const int mod0 = 20;
}
