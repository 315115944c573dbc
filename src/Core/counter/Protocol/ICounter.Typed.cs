namespace QV.Core.Counter.Protocol;

/// <summary>A counter's value and target.</summary>
public interface ICounter<TType>
{
    TType DstValue { get; }
    TType Value { get; }

    void ResetMaxValue(TType value);
    bool Update(TType deltaValue);
    string GetValue();
}
