namespace Engine;

/// <summary>Marks a type whose instances are shared between an object and its copies, such as a manager or a record. Other values are copied.</summary>
public interface IShared;
