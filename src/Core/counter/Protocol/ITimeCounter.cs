namespace QV.Core.Counter.Protocol;

/// <summary>A counter of time.</summary>
public interface ITimeCounter : ICounter, ICounter<float>;
