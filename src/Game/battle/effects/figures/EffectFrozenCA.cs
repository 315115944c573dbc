/// <summary>The record of a frozen figure.</summary>
public class EffectFrozenCA : EffectCA
{
    public double alpha;
}
