/// <summary>The record of other costs for cards by their tags.</summary>
public class BuffAdjustHandCostByTagCA : BuffAdjustHandCostCA
{
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
}
