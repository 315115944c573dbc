/// <summary>The ring under a unit that a card is aimed at, in the card's colour.</summary>
public class RoleSelectEffect(RoleSelectEffectCA ca) : SkelEffect(ca)
{
    public new RoleSelectEffectCA ca => (RoleSelectEffectCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _view.LocalEulerAngles = new(90, 0, 0);
    }

    /// <summary>Takes the colour of a card. One without a colour of its own shows the ring as it begins.</summary>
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
    public string redAniName = "";
    public string greenAniName = "";
    public string blueAniName = "";
    public string purpleAniName = "";
    public string yellowAniName = "";
}
