/// <summary>The states of fishing.</summary>
public enum enFishMode { none, idle, loop, catchFish, reward, fail }
