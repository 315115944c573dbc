/// <summary>Something that a coach carries on its roof or at its front.</summary>
public class HomeWeaponCA : CABase
{
    public string cannonModel = "";
}
