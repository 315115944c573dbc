/// <summary>What sort of skill it is; others ask for all of one sort.</summary>
public enum enSkillType { none, buff, shield, meetle, heal, summon, equipment, item }
