/// <summary>The record of something that turns into other things when it is used.</summary>
public class UseableItemCA : ItemCA
{
    public string useType = "";
    public int numRequired;
    public bool isBatch;
    public List<UseableItemExchangeFVO> exchangeList = [];
}
