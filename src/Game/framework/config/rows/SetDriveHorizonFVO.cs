/// <summary>One option of how far one sees while driving.</summary>
public class SetDriveHorizonFVO
{
    public string optionName = "";
    public int horizon;
}
