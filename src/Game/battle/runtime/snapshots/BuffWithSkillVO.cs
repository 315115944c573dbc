/// <summary>A buff that comes along with a hit, and the skill whose numbers it takes.</summary>
public record BuffWithSkillVO(int buffId, int skillId, int skillLv);
