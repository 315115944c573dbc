/// <summary>A crew member's passive skill that gives tags to cards.</summary>
public readonly record struct RolePassiveSkill(SkillBaseCA skillCA, int roleId);
