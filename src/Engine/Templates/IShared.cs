namespace Engine;

/// <summary>Something that an object's copies share with it, such as a manager or a record. Everything else that it holds is copied.</summary>
public interface IShared;
