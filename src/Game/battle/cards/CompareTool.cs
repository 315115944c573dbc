/// <summary>Compares cards and tags.</summary>
public static class CompareTool
{
    public static bool CardTagCompare(Card card, List<CardTagFVO>? tagList, string compareType, bool isReverse) => true;
}
