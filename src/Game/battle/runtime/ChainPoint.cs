/// <summary>An action in the chain, which runs when a card triggers the chain.</summary>
public class ChainPoint
{
    public SkillActiveCA? skillCA;
    public int skillLv;
    public int actionId;
    public Unit? owner;

    public void Excute()
    {
        if (owner is { isAlive: true, controller: CardController controller })
            controller.SetAction(owner.GetAction(actionId), skillCA, skillLv, null, owner.x_SN, 0, owner.z_SN, false, -1);
    }

    public void Destroy()
    {
        skillCA = null;
        owner = null;
        skillLv = 1;
        actionId = -1;
    }
}
