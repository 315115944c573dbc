using QV.Core.Extend;

namespace QV.Core.Common;

/// <summary>Base class that logs like <see cref="SObjectEx"/>.</summary>
public class ClassExtension
{
    protected string ClassName => GetType().Name;

    protected void Info(string format, params object?[] args) => SObjectEx.Info(this, format, args);

    protected void Warning(string format, params object?[] args) => SObjectEx.Warning(this, format, args);

    protected void LInfo(string format, params object?[] args) => SObjectEx.LInfo(this, format, args);

    protected void Error(string format, params object?[] args) => SObjectEx.Error(this, format, args);

    protected void Fatal(string format, params object?[] args) => SObjectEx.Fatal(this, format, args);
}
