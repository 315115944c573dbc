/// <summary>The record of tags for a card.</summary>
public class CardBuffSetTagCA : BuffSustainCA
{
    public List<CardTagFVO> tagList = [];
    public bool isAdd;
}
