/// <summary>A lasting buff with an amount that can be used up.</summary>
public class BuffSustainWithValue : BuffSustain
{
    public BuffSustainWithValue(BuffSustainCA ca) : base(ca) { }

    public long seValue_SN { get; private set; }

    public long GetSEValuePercentSN() => 0;

    public void AddSEValueSN(long valueSN) => seValue_SN += valueSN;
}
