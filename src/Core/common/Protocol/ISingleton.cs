namespace QV.Core.Common.Protocol.Control;

/// <summary>An object that exists once and sets itself up once.</summary>
public interface ISingleton
{
    Task SingletonInit();
}
