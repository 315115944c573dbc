/// <summary>Something that can leave an afterimage.</summary>
public interface IGhostEffect;
