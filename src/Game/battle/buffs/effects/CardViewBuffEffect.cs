/// <summary>Shows an effect on a card.</summary>
public class CardViewBuffEffect(BuffSustainCA ca) : BuffSustain(ca)
{
    public void AddEffect(CardProperty card) { }
}
