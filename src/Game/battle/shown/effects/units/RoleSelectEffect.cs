/// <summary>The ring under a unit that a card is aimed at, in the card's colour.</summary>
public class RoleSelectEffect(RoleSelectEffectCA ca) : SkelEffect(ca)
{
    public new RoleSelectEffectCA ca => (RoleSelectEffectCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _view.LocalEulerAngles = new(90, 0, 0);
    }

    /// <summary>Shows the ring in the colour of a card, or in its default colour when the card has none.</summary>
    public void ChangeByCardColor(string cardColor) => _render.Skeleton?.Play(cardColor switch
    {
        nameof(Enum_Cards.Color.Red) => ca.redAniName,
        nameof(Enum_Cards.Color.Green) => ca.greenAniName,
        nameof(Enum_Cards.Color.Blue) => ca.blueAniName,
        nameof(Enum_Cards.Color.Purple) => ca.purpleAniName,
        nameof(Enum_Cards.Color.Yellow) => ca.yellowAniName,
        _ => ca.aniName,
    }, ca.isLoop, 0);
}

/// <summary>The record of the ring under a chosen unit: an animation for each colour of cards.</summary>
public class RoleSelectEffectCA : SkelEffectCA
{
    [Choice("红牌动画名称", "", After = nameof(aniName))] public string redAniName = "";
    [Choice("绿牌动画名称", "")] public string greenAniName = "";
    [Choice("蓝牌动画名称", "")] public string blueAniName = "";
    [Choice("紫牌动画名称", "")] public string purpleAniName = "";
    [Choice("黄牌动画名称", "")] public string yellowAniName = "";
}
