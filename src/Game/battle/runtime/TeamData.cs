/// <summary>One side of a battle.</summary>
public class TeamData;
