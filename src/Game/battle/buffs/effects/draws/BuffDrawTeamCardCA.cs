/// <summary>The record of a tactic.</summary>
public class BuffDrawTeamCardCA : BuffBaseCA;
