/// <summary>The record of a buff that notes a number.</summary>
public class BuffRecordDataBaseCA : BuffBaseCA
{
    /// <summary>The number's name.</summary>
    public string tag = "";

    /// <summary>Adds to what is noted there already.</summary>
    public bool isAdditive;
}
