/// <summary>Where the fishing stands.</summary>
public enum enFishMode { none, idle, loop, catchFish, reward, fail }
