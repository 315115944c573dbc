using System.Collections;
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>The settings of a class, with fast code to create and copy its instances.</summary>
internal sealed class TypeShape
{
    private static readonly ConcurrentDictionary<Type, TypeShape> Shapes = new();
    private static readonly ConcurrentDictionary<Type, bool> Plain = new();

    // These follow from a rectangle's other settings.
    private static readonly string[] Derived = [nameof(RectLayout.Size), nameof(RectLayout.Width), nameof(RectLayout.Height), nameof(RectLayout.OffsetMin), nameof(RectLayout.OffsetMax)];

    private readonly Type _type;
    private readonly Lazy<GeneratedCode<Action<object, object, CopyMap>>> _copy;

    private TypeShape(Type type)
    {
        _type = type;
        Members = [.. FindMembers(type)];
        CanMake = !type.IsAbstract && !type.IsInterface && (type.IsValueType || type.GetConstructor([]) is not null);
        _copy = new(PlanCopy);
    }

    /// <summary>Members of base classes come first, each class in the order of declaration.</summary>
    public IReadOnlyList<TypeMember> Members { get; }

    public bool CanMake { get; }

    public static TypeShape Of(Type type) => Shapes.TryGetValue(type, out var shape) ? shape : Shapes.GetOrAdd(type, static type => new(type));

    public T New<T>() where T : class =>
        CanMake ? (T)Activator.CreateInstance(_type)! : throw new InvalidOperationException($"{_type.Name} has no public constructor without arguments.");

    /// <summary>Copies all settings; references within the tree lead to the copies.</summary>
    public void Copy(object from, object to, CopyMap map) => _copy.Value.Run(from, to, map);

    /// <summary>A member by its name; if there is no exact match, the letter case is ignored.</summary>
    public TypeMember? Find(string name) =>
        Members.FirstOrDefault(member => member.Name == name) ?? Members.FirstOrDefault(member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Whether values of the type can be shared between copies.</summary>
    public static bool IsPlain(Type type) => Plain.GetOrAdd(type, static type =>
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string) || typeof(Asset).IsAssignableFrom(type) || typeof(Type).IsAssignableFrom(type)
            || typeof(IShared).IsAssignableFrom(type))
            return true;
        return type.IsValueType && type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).All(field => IsPlain(field.FieldType));
    });

    /// <summary>Whether a value of the type may be an object or component of the tree.</summary>
    public static bool IsReference(Type type) => type == typeof(SceneObject) || typeof(Component).IsAssignableFrom(type)
        || type.IsInterface && !typeof(IEnumerable).IsAssignableFrom(type);

    private static IEnumerable<TypeMember> FindMembers(Type type)
    {
        var chain = new List<Type>();
        for (var part = type; part is not null && part != typeof(object) && part != typeof(Living); part = part.BaseType)
            chain.Insert(0, part);
        const BindingFlags declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        var found = new OrderedDictionary<string, TypeMember>();
        foreach (var part in chain)
            foreach (var info in part.GetFields(declared).Concat<MemberInfo>(part.GetProperties(declared)).Where(TypeMember.IsSetting).OrderBy(info => info.MetadataToken))
                if (!(part == typeof(Component) && info.Name == nameof(Component.Name)) && !(type == typeof(RectLayout) && Derived.Contains(info.Name)))
                    found[info.Name] = new(info);
        return found.Values;
    }

    private GeneratedCode<Action<object, object, CopyMap>> PlanCopy()
    {
        var from = Expression.Parameter(typeof(object));
        var to = Expression.Parameter(typeof(object));
        var map = Expression.Parameter(typeof(CopyMap));
        // A struct is boxed, and changed inside the box.
        Expression source = _type.IsValueType ? Expression.Unbox(from, _type) : Expression.Variable(_type);
        Expression target = _type.IsValueType ? Expression.Unbox(to, _type) : Expression.Variable(_type);
        var steps = new List<Expression>();
        if (!_type.IsValueType)
        {
            steps.Add(Expression.Assign(source, Expression.Convert(from, _type)));
            steps.Add(Expression.Assign(target, Expression.Convert(to, _type)));
        }
        foreach (var member in Members)
            steps.Add(CopyStep(member, Expression.MakeMemberAccess(source, member.Info), Expression.MakeMemberAccess(target, member.Info), map));
        steps.Add(Expression.Empty());
        var variables = _type.IsValueType ? [] : new[] { (ParameterExpression)source, (ParameterExpression)target };
        return new(Expression.Lambda<Action<object, object, CopyMap>>(Expression.Block(variables, steps), from, to, map));
    }

    private static Expression CopyStep(TypeMember member, Expression source, Expression target, Expression map)
    {
        if (!member.CanSet)
            return Expression.Call(map, nameof(CopyMap.Fill), null, Expression.Convert(source, typeof(object)), Expression.Convert(target, typeof(object)));
        if (IsPlain(member.Type))
            return Expression.Assign(target, source);
        var method = IsReference(member.Type) ? nameof(CopyMap.Find) : nameof(CopyMap.Value);
        return Expression.Assign(target, Expression.Convert(Expression.Call(map, method, null, Expression.Convert(source, typeof(object))), member.Type));
    }
}
