using Lua;

namespace Engine;

/// <summary>A C# object as a Lua value.</summary>
internal sealed class HostObject(object target, LuaTable? metatable) : ILuaUserData
{
    public object Target { get; } = target;

    public LuaTable? Metatable { get; set; } = metatable;

    public Span<LuaValue> UserValues => default;
}
