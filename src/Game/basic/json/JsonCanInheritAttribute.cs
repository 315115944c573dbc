/// <summary>Marks records that are stored with the name of their class, so that a list of base records gives back the very ones it held.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class JsonCanInheritAttribute : Attribute;
