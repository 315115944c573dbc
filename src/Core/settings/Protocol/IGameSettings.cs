namespace QV.Core.Settings.Protocol;

/// <summary>The settings that the game uses most.</summary>
public interface IGameSettings<T>
{
    bool Encryption { get; set; }
    ILoadPoolSizeSettings LoadPoolSize { get; }
}
