/// <summary>Looks for the cards of one of its owner's skills.</summary>
public class BuffDrawCardBySkill(BuffDrawCardBySkillCA ca) : BuffDrawCardBase(ca)
{
    public new BuffDrawCardBySkillCA ca = ca;

    protected override bool Compare(LinkNode<CardProperty> node)
    {
        var place = ca.skillSelect switch { "Skill2" => 1, "Skill3" => 2, _ => 0 };
        return owner is Player player && place < player.ca.skillList.Count && node.item!.originalSkillID == player.ca.skillList[place].skillId.id;
    }
}
