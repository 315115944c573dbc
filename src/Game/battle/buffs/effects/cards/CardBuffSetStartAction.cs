/// <summary>Gives a buff to whoever begins the card's action.</summary>
public class CardBuffSetStartAction(CardBuffSetStartActionCA ca) : BuffSustain(ca, "ActionStartBuff")
{
    public new CardBuffSetStartActionCA ca = ca;
}
