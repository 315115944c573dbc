namespace QV.Core.Common.Protocol.Control;

/// <summary>A singleton with a one-time initialisation.</summary>
public interface ISingleton
{
    Task SingletonInit();
}
