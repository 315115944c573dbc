/// <summary>How a coach looks from outside.</summary>
public class HomeCoachSkinCA : CABase
{
    /// <summary>Its models, from the dirtiest to the cleanest.</summary>
    public List<HomeCoachDirtySkin> dirtySkins = [];

    public double leftPointX;
    public double rightPointX;

    /// <summary>Along the train.</summary>
    public double skinSize;

    public List<HomeCoachGlassName> glassNames = [];

    /// <summary>Where weapons go.</summary>
    public List<HomeWeaponPos> homeWeaponPosList = [];
}
