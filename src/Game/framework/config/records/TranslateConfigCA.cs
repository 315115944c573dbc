/// <summary>The languages that the game speaks.</summary>
public class TranslateConfigCA : ConfigCA
{
    public List<TranslateConfigFVO> list = [];
}
