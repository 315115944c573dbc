namespace as3.loomMVC.enums;

/// <summary>Names for whether something goes on.</summary>
public class Enum_Common : AirObject
{
    public const bool CONTINUE = true;
    public const bool FINISH = false;
}
