using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>Rewrites an expression for the interpreter: method calls go through reflection, since otherwise the interpreter JIT-compiles a delegate for each signature.</summary>
internal sealed class ReflectedCalls : ExpressionVisitor
{
    private static readonly ReflectedCalls Visitor = new();

    public static Expression<T> In<T>(Expression<T> code) => Visitor.VisitAndConvert(code, null);

    protected override Expression VisitMethodCall(MethodCallExpression node) => Call(node.Object, node.Method, node.Arguments) ?? base.VisitMethodCall(node);

    protected override Expression VisitMember(MemberExpression node) =>
        node.Member is PropertyInfo { GetMethod: { } getter } ? Call(node.Expression, getter, []) ?? base.VisitMember(node) : base.VisitMember(node);

    protected override Expression VisitBinary(BinaryExpression node) =>
        node is { NodeType: ExpressionType.Assign, Left: MemberExpression { Member: PropertyInfo { SetMethod: { } setter } } place }
            ? Call(place.Expression, setter, [node.Right]) ?? base.VisitBinary(node)
            : base.VisitBinary(node);

    private Expression? Call(Expression? target, MethodInfo method, IReadOnlyCollection<Expression> arguments)
    {
        // For these, the interpreter itself uses reflection, and copies changed values back.
        if (target?.Type.IsValueType == true || method.GetParameters().Any(static parameter => parameter.ParameterType.IsByRef))
            return null;
        var call = Expression.Call(typeof(ReflectedCalls), nameof(Invoke), null, Expression.Constant(method),
            target is null ? Expression.Constant(null) : Visit(target),
            Expression.NewArrayInit(typeof(object), arguments.Select(argument => Expression.Convert(Visit(argument), typeof(object)))));
        return method.ReturnType == typeof(void) ? call : Expression.Convert(call, method.ReturnType);
    }

    private static object? Invoke(MethodInfo method, object? target, object?[] arguments) => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}
