/// <summary>A battle of the school.</summary>
public class CollegeLevel(CollegeLevelCA ca) : Level(ca)
{
    public new CollegeLevelCA ca = ca;
}
