using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using System.Text.Json;

namespace Engine;

/// <summary>Resolves the property that a track animates and creates its setter, once for each animator.</summary>
internal static class AnimationBinding
{
    private static readonly ConcurrentDictionary<(MemberInfo, Type), Delegate> Setters = new();

    /// <exception cref="InvalidDataException">There is no such property, or its keys are of another type.</exception>
    public static AnimationTrack Bind(SceneObject root, string path, string property, JsonElement keys, IReadOnlyList<Sprite> pictures)
    {
        var thing = path == "" ? root : root.Find(path) ?? throw new InvalidDataException($"there is no object '{path}'");
        switch (property)
        {
            case "position":
                return new AnimationTrack<Vector3>(thing, Parse<Vector3>(keys), value => thing.LocalPosition = value);
            case "rotation":
                return new AnimationTrack<Vector3>(thing, KeyReader.Read(keys, static value => TextValue.Angles(value.ToString())), value => thing.LocalEulerAngles = value);
            case "scale":
                return new AnimationTrack<Vector3>(thing, Parse<Vector3>(keys), value => thing.LocalScale = value);
            case "active":
                return new AnimationTrack<bool>(thing, Parse<bool>(keys), thing.SetActive);
            case "alpha":
                var faded = Component<IHasAlpha>(thing);
                return new AnimationTrack<float>((Living)faded, Parse<float>(keys), value => faded.Alpha = value);
            case "colour":
                var coloured = Component<IHasColor>(thing);
                return new AnimationTrack<Color>((Living)coloured, Parse<Color>(keys), value => coloured.Color = value);
            case "fill":
                var filled = Component<IHasFill>(thing);
                return new AnimationTrack<float>((Living)filled, Parse<float>(keys), value => filled.FillAmount = value);
            default:
                return BindMember(thing, property, keys, pictures);
        }
    }

    private static AnimationTrack BindMember(SceneObject thing, string property, JsonElement keys, IReadOnlyList<Sprite> pictures)
    {
        var dot = property.IndexOf('.');
        var component = dot > 0 && ComponentTypes.Find(property[..dot]) is { } type ? thing.Get(type) : null;
        if (component is null || TypeShape.Of(component.GetType()).Find(property[(dot + 1)..]) is not { CanSet: true } member)
            throw new InvalidDataException("there is no such property");
        var kind = Nullable.GetUnderlyingType(member.Type) ?? member.Type;
        if (kind == typeof(Sprite))
            return Track(component, member, KeyReader.Read(keys, value => pictures.FirstOrDefault(picture => picture?.Name == value.GetString())));
        if (kind == typeof(Vector2))
            return Track(component, member, Parse<Vector2>(keys));
        if (kind == typeof(Vector3))
            return Track(component, member, Parse<Vector3>(keys));
        if (kind == typeof(Color))
            return Track(component, member, Parse<Color>(keys));
        if (kind.IsPrimitive && kind != typeof(bool) && kind != typeof(char))
            return Track(component, member, Parse<float>(keys));
        return Track(component, member, KeyReader.Read<object?>(keys, value => TextValue.Parse(value.ToString(), kind)));
    }

    private static T Component<T>(SceneObject thing) where T : class => thing.Get<T>() ?? throw new InvalidDataException("nothing there has it");

    private static Keys<T> Parse<T>(JsonElement keys) => KeyReader.Read(keys, static value => (T)TextValue.Parse(value.ToString(), typeof(T)));

    private static AnimationTrack<T> Track<T>(Component component, TypeMember member, Keys<T> keys)
    {
        var set = (Action<Component, T>)Setters.GetOrAdd((member.Info, typeof(T)), static key =>
        {
            var owner = Expression.Parameter(typeof(Component));
            var value = Expression.Parameter(typeof(T));
            var target = Expression.MakeMemberAccess(Expression.Convert(owner, key.Item1.DeclaringType!), key.Item1);
            return Expression.Lambda<Action<Component, T>>(Expression.Assign(target, Expression.Convert(Whole(value, target.Type), target.Type)), owner, value).Compile();
        });
        return new(component, keys, value => set(component, value));
    }

    // Values of integer members are rounded.
    private static Expression Whole(Expression value, Type type) => value.Type == typeof(float) && type != typeof(float) && type != typeof(double)
        ? Expression.Call(typeof(MathF), nameof(MathF.Round), null, value)
        : value;
}
