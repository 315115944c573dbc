using System.Runtime.Serialization;

namespace as3;

/// <summary>Finds the classes of data that was stored when they lay in other libraries.</summary>
public sealed class PreMergeToMergedDeserializationBinder : SerializationBinder
{
    public override Type? BindToType(string assemblyName, string typeName) =>
        Type.GetType($"{typeName}, {typeof(PreMergeToMergedDeserializationBinder).Assembly.FullName}");
}
