/// <summary>Marks records that are serialised with the name of their class, so that a list of base records restores its subclasses.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class JsonCanInheritAttribute : Attribute;
