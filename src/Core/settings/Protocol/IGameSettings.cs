namespace QV.Core.Settings.Protocol;

/// <summary>What the game asks its settings most.</summary>
public interface IGameSettings<T>
{
    bool Encryption { get; set; }
    ILoadPoolSizeSettings LoadPoolSize { get; }
}
