namespace as3.loomMVC.gs;

/// <summary>Directives that only the assembler processes.</summary>
public class Enum_GSPreCmd : AirObject
{
    public const int lab1 = -16711681;
    public const int case1 = -16711682;
    public const int switchEnd0 = -16711683, endSwitch0 = -16711683;
    public const int default0 = -16711684;
    public const int nop0 = -16711685;
}
