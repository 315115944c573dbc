using as3.flash.utils;

namespace as3.flash.system;

/// <summary>Finds classes by their full names.</summary>
public class ApplicationDomain(ApplicationDomain? parentDomain = null)
{
    public static readonly ApplicationDomain currentDomain = new();
    public static uint MIN_DOMAIN_MEMORY_LENGTH;

    public ByteArray? domainMemory;
    public ApplicationDomain? parentDomain;

    internal readonly AppDomain? c_parentDomain = parentDomain?.c_parentDomain;

    public object? getDefinition(string name) => FlashCore.getDefinitionByName(name);

    public bool hasDefinition(string name) => getDefinition(name) is not null;

    public Seq<string>? getQualifiedDefinitionNames() => null;
}
