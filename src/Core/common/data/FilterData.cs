using QV.Core.Common.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>Patterns and the way a text has to match them.</summary>
public abstract class FilterData<TData> : JsonData<TData>, IFilterData where TData : JsonData
{
    public int compareOptions;
    public FileExtensions extensions = new();

    protected FilterData(int compareOptions, IFileExtensions? extensions)
    {
        this.compareOptions = compareOptions;
        if (extensions != null)
            this.extensions.ApplyData(extensions, false);
        else
            this.extensions.AddElement(FileExtension.Create("*.*", "*"));
    }

    public virtual int CompareOptions => compareOptions;
    public virtual FileExtensions Extensions => extensions;

    protected bool FilterStartWith => Has(Protocol.Data.CompareOptions.StartWith);
    protected bool FilterContains => Has(Protocol.Data.CompareOptions.Contains);
    protected bool FilterEndsWith => Has(Protocol.Data.CompareOptions.EndsWith);
    protected bool FilterIgnoreCase => Has(Protocol.Data.CompareOptions.IgnoreCase);

    /// <summary>Whether the text matches every pattern in every chosen way.</summary>
    protected virtual bool Verify(string? target)
    {
        if (string.IsNullOrEmpty(target))
            return false;
        var comparison = FilterIgnoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
        return Extensions.Extensions.TrueForAll(pattern =>
            (!FilterStartWith || target.StartsWith(pattern, comparison)) &&
            (!FilterContains || target.Contains(pattern, comparison)) &&
            (!FilterEndsWith || target.EndsWith(pattern, comparison)));
    }

    public abstract bool Filter(string? target);

    public override void Clear()
    {
        base.Clear();
        compareOptions = 0;
        extensions.Clear();
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IFilterData other)
            return;
        compareOptions = UpdateValue(compareOptions, other.CompareOptions, import);
        UpdateNested(extensions, other.Extensions, import);
    }

    private bool Has(CompareOptions option) => UtilsBytes.CheckBytes(compareOptions, (int)option);
}
