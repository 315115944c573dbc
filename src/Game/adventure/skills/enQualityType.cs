/// <summary>How rare a skill card is.</summary>
public enum enQualityType { N, R, SR, SSR }
