namespace QV.Core.GUIEx.Protocol.Attribute;

/// <summary>The limits of a number.</summary>
public interface IMinMaxAttribute<TType>
{
    TType Min { get; }
    TType Max { get; }
}
