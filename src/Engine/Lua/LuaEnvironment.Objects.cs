using System.Collections;
using Lua;

namespace Engine;

public sealed partial class LuaEnvironment
{
    private static readonly (string Event, string Method)[] Operators =
    [
        ("__add", "op_Addition"), ("__sub", "op_Subtraction"), ("__mul", "op_Multiply"), ("__div", "op_Division"), ("__unm", "op_UnaryNegation"),
        ("__lt", "op_LessThan"), ("__le", "op_LessThanOrEqual"),
    ];

    private readonly Dictionary<Type, LuaTable> _metatables = [];

    private LuaTable MetatableOf(Type type)
    {
        if (!_metatables.TryGetValue(type, out var metatable))
            _metatables[type] = metatable = MakeMetatable(type);
        return metatable;
    }

    private LuaTable MakeMetatable(Type type)
    {
        var members = HostType.Of(type);
        var metatable = new LuaTable();
        metatable["__index"] = Reader(members);
        metatable["__newindex"] = Writer(members);
        metatable["__eq"] = Function("eq", context => context.Return(Equals(FromLua<object>(context.GetArgument(0)), FromLua<object>(context.GetArgument(1)))));
        metatable["__tostring"] = Function("tostring", context => context.Return(context.GetArgument(0).Read<HostObject>().Target.ToString() ?? ""));
        metatable["__len"] = Function("len", context => context.Return(Count(members, context.GetArgument(0).Read<HostObject>().Target)));
        foreach (var (name, operation) in Operators)
            if (members.Method(operation) is { } method)
                metatable[name] = Function(operation, context => method.Invoke(this, context, 0));
        if (type.IsSubclassOf(typeof(Delegate)))
            AddDelegate(metatable, type);
        if (type == typeof(long) || type == typeof(ulong))
            AddLargeNumber(metatable);
        return metatable;
    }

    private LuaFunction Reader(HostType members)
    {
        var methods = new Dictionary<string, LuaValue>();
        var getters = new Dictionary<string, GeneratedCode<HostType.MemberGetter>>();
        return Function("index", context =>
        {
            var arguments = context.Arguments;
            var target = arguments[0].Read<HostObject>().Target;
            if (!arguments[1].TryRead<string>(out var name))
                return members.Items.Read(this, context, target);
            if (getters.TryGetValue(name, out var getter))
                return context.Return(getter.Run(this, target));
            if (methods.TryGetValue(name, out var method))
                return context.Return(method);
            return Find(context, target, name);
        });

        int Find(LuaFunctionExecutionContext context, object target, string name)
        {
            if (members.Getter(name) is { } getter)
            {
                getters[name] = getter;
                return context.Return(getter.Run(this, target));
            }
            if (members.Method(name) is { } method)
                return context.Return(methods[name] = Function(name, inner => method.Invoke(this, inner, 1)));
            if (members.Items.HasTexts)
                return members.Items.Read(this, context, target);
            throw new MissingMemberException($"{members.Type.Name} has no member '{name}'");
        }
    }

    private LuaFunction Writer(HostType members)
    {
        var setters = new Dictionary<string, GeneratedCode<HostType.MemberSetter>>();
        return Function("newindex", context =>
        {
            var arguments = context.Arguments;
            var target = arguments[0].Read<HostObject>().Target;
            if (!arguments[1].TryRead<string>(out var name))
                return members.Items.Write(this, context, target);
            if (setters.TryGetValue(name, out var setter) || Add(name, out setter))
            {
                setter.Run(this, target, arguments[2]);
                return context.Return();
            }
            if (members.Items.HasTexts)
                return members.Items.Write(this, context, target);
            throw new MissingMemberException($"{members.Type.Name} has no member '{name}' to write to");
        });

        bool Add(string name, out GeneratedCode<HostType.MemberSetter> setter)
        {
            setter = members.Setter(name)!;
            if (setter is not null)
                setters[name] = setter;
            return setter is not null;
        }
    }

    private double Count(HostType members, object target) =>
        target is ICollection items ? items.Count : members.Getter("Count") is { } count && count.Run(this, target).TryRead<double>(out var number) ? number : 0;

    // Scripts call a delegate like a function, and combine delegates with + and -.
    private void AddDelegate(LuaTable metatable, Type type)
    {
        var invoke = new HostMethod("Invoke", [type.GetMethod("Invoke")!]);
        metatable["__call"] = Function("call", context => invoke.Invoke(this, context, 1));
        metatable["__add"] = Function("add", context => context.Return(ObjectToLua(Delegate.Combine(Read(context, 0), Read(context, 1)))));
        metatable["__sub"] = Function("subtract", context => context.Return(ObjectToLua(Delegate.Remove(Read(context, 0), Read(context, 1)))));

        Delegate? Read(LuaFunctionExecutionContext context, int place) => (Delegate?)FromLua(context.GetArgument(place), type);
    }

    // The operators for ids that are too large for Lua's own numbers.
    private void AddLargeNumber(LuaTable metatable)
    {
        metatable["__lt"] = Function("less", context => context.Return(Number(context, 0) < Number(context, 1)));
        metatable["__le"] = Function("less or equal", context => context.Return(Number(context, 0) <= Number(context, 1)));
        metatable["__concat"] = Function("join", context => context.Return($"{FromLua<object>(context.GetArgument(0))}{FromLua<object>(context.GetArgument(1))}"));

        decimal Number(LuaFunctionExecutionContext context, int place) => Convert.ToDecimal(FromLua<object>(context.GetArgument(place)));
    }
}
