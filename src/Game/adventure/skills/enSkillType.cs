/// <summary>The categories by which skills find each other.</summary>
public enum enSkillType { none, buff, shield, meetle, heal, summon, equipment, item }
