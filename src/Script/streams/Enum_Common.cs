namespace as3.loomMVC.enums;

/// <summary>Names for the two results of a step: continue or finished.</summary>
public class Enum_Common : AirObject
{
    public const bool CONTINUE = true;
    public const bool FINISH = false;
}
