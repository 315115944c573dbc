using System.Runtime.Serialization;

namespace as3;

/// <summary>Resolves the types of data that was serialised when they belonged to other assemblies.</summary>
public sealed class PreMergeToMergedDeserializationBinder : SerializationBinder
{
    public override Type? BindToType(string assemblyName, string typeName) =>
        Type.GetType($"{typeName}, {typeof(PreMergeToMergedDeserializationBinder).Assembly.FullName}");
}
