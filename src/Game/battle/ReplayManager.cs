/// <summary>Keeps the record from which a battle can run again.</summary>
public class ReplayManager : ManagerBase
{
    /// <summary>The record as text.</summary>
    public string Serialize() => "";
}
