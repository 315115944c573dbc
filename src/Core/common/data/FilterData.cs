using QV.Core.Common.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>Patterns and the way a text has to match them.</summary>
public abstract class FilterData<TData> : JsonData<TData>, IFilterData where TData : JsonData
{
    public int compareOptions;
    public FileExtensions extensions = new();

    protected FilterData(int iCompareOptions, IFileExtensions? iExtensions)
    {
        compareOptions = iCompareOptions;
        if (iExtensions != null)
            extensions.ApplyData(iExtensions, false);
        else
            extensions.AddElement(FileExtension.Create("*.*", "*"));
    }

    public virtual int CompareOptions => compareOptions;
    public virtual FileExtensions Extensions => extensions;

    protected bool FilterStartWith => Has(Protocol.Data.CompareOptions.StartWith);
    protected bool FilterContains => Has(Protocol.Data.CompareOptions.Contains);
    protected bool FilterEndsWith => Has(Protocol.Data.CompareOptions.EndsWith);
    protected bool FilterIgnoreCase => Has(Protocol.Data.CompareOptions.IgnoreCase);

    /// <summary>Whether the text matches every pattern in every chosen way.</summary>
    protected virtual bool Verify(string? iTarget)
    {
        if (string.IsNullOrEmpty(iTarget))
            return false;
        var comparison = FilterIgnoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
        return Extensions.Extensions.TrueForAll(pattern =>
            (!FilterStartWith || iTarget.StartsWith(pattern, comparison)) &&
            (!FilterContains || iTarget.Contains(pattern, comparison)) &&
            (!FilterEndsWith || iTarget.EndsWith(pattern, comparison)));
    }

    public abstract bool Filter(string? iTarget);

    public override void Clear()
    {
        base.Clear();
        compareOptions = 0;
        extensions.Clear();
    }

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is IFilterData other)
        {
            compareOptions = UpdateValue(compareOptions, other.CompareOptions, iImport);
            UpdateNested(extensions, other.Extensions, iImport);
        }
        return Dirty;
    }

    private bool Has(CompareOptions option) => UtilsBytes.CheckBytes(compareOptions, (int)option);
}
