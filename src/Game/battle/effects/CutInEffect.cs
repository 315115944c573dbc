/// <summary>Shows who plays which skill.</summary>
public class CutInEffect : TemplateEffect
{
    public CutInEffect(CutInEffectCA ca) : base(ca) { }

    public void SetSkillName(string skillName) { }

    /// <summary>Colours the background like a card.</summary>
    public void SetBGType(string cardColor) { }

    public void SetHeadView(string path) { }

    public void SetPosition(int y, bool isTween) { }
}
