/// <summary>An object that can hold resources: they stay loaded as long as it lives.</summary>
public interface IResGCKey;
