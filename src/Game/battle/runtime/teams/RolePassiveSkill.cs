/// <summary>A passive skill of one of a crew that gives tags to cards.</summary>
public readonly record struct RolePassiveSkill(SkillBaseCA skillCA, int roleId);
