/// <summary>The record of an effect that is a copy of a template.</summary>
public class TemplateEffectCA : EffectCA
{
    public string resUrl = "";

    /// <summary>The state that the template's animator begins with.</summary>
    public string aniName = "";

    /// <summary>How many frames it lasts; below 1 somebody else ends it.</summary>
    public int duration;

    /// <summary>Makes it as large as the screen.</summary>
    public bool selfAdaptive;

    /// <summary>Its animation stands still while the game does.</summary>
    public bool isPauseAnimator;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
    }
}
