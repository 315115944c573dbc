using QV.Core.Settings.Data;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings;

/// <summary>The settings that describe a build of the game.</summary>
public class GameSettings() : SSettings<GameSettings, GameSettingsData>(false, 0), IGameSettings<GameSettingsData>
{
    /// <summary>Whether bundles and scripts are encrypted.</summary>
    public virtual bool Encryption { get => body.Encryption; set => body.Encryption = value; }

    public virtual ILoadPoolSizeSettings LoadPoolSize => body.LoadPoolSize;
}
