/// <summary>What the player has gathered in this run.</summary>
public class AdvCharacterData
{
    public float hp = 100;
    public float hpMax = 100;
    public float cd = 0.5f;
    public int bulletPower = 30;
    public float attack = 20;

    /// <summary>The skill cards in the order in which they were learned; a card may be there twice.</summary>
    public List<int> learnedSkill = [];

    /// <summary>Removes used-up skills, which must not be learned again when the skills are recreated.</summary>
    public void Forget(List<Adv.AdvSkillBase> used)
    {
        foreach (var skill in used)
            learnedSkill.Remove(skill.ca.id);
        used.Clear();
    }
}
