/// <summary>The record of a place where battles happen.</summary>
public class BackgroundBaseCA : CABase
{
    /// <summary>The place's template, or the name of its scene.</summary>
    public string resStr = "";

    public List<BackgroundBlendFVO> blendList = [];
    public List<BGShakeFVO> shakeList = [];

    /// <summary>A piece of the scene is repeated for as long as the way is.</summary>
    public bool isLoop;

    public string loopSceneObjectName = "";
    public double loopSceneObjectWidth;

    /// <summary>How far that piece moves in a frame.</summary>
    public double moveSpeed;

    /// <summary>Weathers that don't come here.</summary>
    public List<LevelWeatherFVO> forbidWeatherList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resStr);
        foreach (var shake in shakeList)
            handler.AddId(shake.shakeEffectId);
    }
}

/// <summary>A place that is a template.</summary>
public class BackgroundCA : BackgroundBaseCA;

/// <summary>A place that is a scene of its own.</summary>
public class Background3DCA : BackgroundBaseCA;
