/// <summary>How a hit came: by hand, from afar, or from a buff.</summary>
public enum enHitType { meetle, remote, buff }
