using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;
using QV.Core.Extend;
using QV.Core.IO.Output;
using QV.Core.Serializable.Protocol.Data;
using QV.Core.Utils;
using Options = QV.Core.Serializable.Protocol.Data.SAssetOperateOptions;

namespace QV.Core.Serializable;

public abstract partial class SAsset
{
    public virtual void ImportJson() => Import((int)Options.ImportJson);
    public virtual void ImportJsonAes() => Import((int)Options.ImportJsonAes);
    public virtual void ImportJsonDes() => Import((int)Options.ImportJsonDes);
    public virtual void ImportTokenHs256() => Import((int)Options.ImportTokenHs256);
    public virtual void ImportTokenHs384() => Import((int)Options.ImportTokenHs384);
    public virtual void ImportTokenHs512() => Import((int)Options.ImportTokenHs512);

    public virtual void ExportAll() => Export((int)Options.ExportAll);
    public virtual void ExportJson() => Export((int)Options.ExportJson);
    public virtual void ExportJsonAes() => Export((int)Options.ExportJsonAes);
    public virtual void ExportJsonDes() => Export((int)Options.ExportJsonDes);
    public virtual void ExportTokenHs256() => Export((int)Options.ExportTokenHs256);
    public virtual void ExportTokenHs384() => Export((int)Options.ExportTokenHs384);
    public virtual void ExportTokenHs512() => Export((int)Options.ExportTokenHs512);

    public virtual void Clear() => Clear((int)Options.Clear, false);
    public virtual void ClearAll(bool force) => Clear((int)Options.ForceClearAll, force);
    public virtual void ClearJson(bool force) => Clear((int)Options.ForceClearJson, force);
    public virtual void ClearJsonAes(bool force) => Clear((int)Options.ForceClearJsonAes, force);
    public virtual void ClearJsonDes(bool force) => Clear((int)Options.ForceClearJsonDes, force);
    public virtual void ClearTokenHs256(bool force) => Clear((int)Options.ForceClearTokenHs256, force);
    public virtual void ClearTokenHs384(bool force) => Clear((int)Options.ForceClearTokenHs384, force);
    public virtual void ClearTokenHs512(bool force) => Clear((int)Options.ForceClearTokenHs512, force);

    public virtual void Import(int options) =>
        Operate("Import", options, Options.ImportJsonAll, Options.ImportTokenAll, Options.ImportBinaryAll);

    public virtual void Export(int options) =>
        Operate("Export", options, Options.ExportJsonAll, Options.ExportTokenAll, Options.ExportBinaryAll);

    /// <summary>Clears the settings; flags other than Clear also delete their data files.</summary>
    public virtual void Clear(int options, bool force)
    {
        if (Any(options, Options.Clear))
        {
            Content.Clear();
            return;
        }
        var json = Any(options, Options.ForceClearJsonAll);
        var token = Any(options, Options.ForceClearTokenAll);
        if (json)
            DoJsonOperateOptions(options, null);
        if (token)
            DoTokenOperateOptions(options, null);
        if (!json && !token && !Any(options, Options.ForceClearBinaryAll))
            this.Error("Clear():Unknown Operation Options:{0}", options);
    }

    /// <summary>The record that the data files store.</summary>
    protected abstract IJsonData Content { get; }

    protected abstract void DoJsonOperateOptions(int options, string? secretKey);

    protected abstract void DoTokenOperateOptions(int options, string? secretKey);

    protected void OperateJson<TBody>(TBody body, int options, string? secretKey) where TBody : class, IJsonData =>
        Operate(body, options,
        [
            (Options.ImportJson, Options.ExportJson, Options.ForceClearJson, () => JsonFileIO<TBody>.Create(body, DataDir + ".json")),
            (Options.ImportJsonAes, Options.ExportJsonAes, Options.ForceClearJsonAes, () => JsonAesFileIO<TBody>.Create(body, Encoding.UTF8, DataDir + ".aes", secretKey)),
            (Options.ImportJsonDes, Options.ExportJsonDes, Options.ForceClearJsonDes, () => JsonDesFileIO<TBody>.Create(body, Encoding.UTF8, DataDir + ".des", secretKey)),
        ]);

    protected void OperateToken<TBody>(TBody body, int options, string? secretKey) where TBody : class, IJsonData, IToken
    {
        FileIO<TBody> File(TokenAlgorithms algorithm) =>
            TokenFileIO<TBody>.Create(body, Encoding.UTF8, $"{DataDir}_{algorithm}.token", secretKey, algorithm);

        Operate(body, options,
        [
            (Options.ImportTokenHs256, Options.ExportTokenHs256, Options.ForceClearTokenHs256, () => File(TokenAlgorithms.Hs256)),
            (Options.ImportTokenHs384, Options.ExportTokenHs384, Options.ForceClearTokenHs384, () => File(TokenAlgorithms.Hs384)),
            (Options.ImportTokenHs512, Options.ExportTokenHs512, Options.ForceClearTokenHs512, () => File(TokenAlgorithms.Hs512)),
        ]);
    }

    // An import excludes everything else; exports run before deletions.
    private void Operate<TBody>(TBody body, int options, (Options Import, Options Export, Options Clear, Func<FileIO<TBody>> File)[] forms)
        where TBody : class, IJsonData
    {
        if (Array.Find(forms, form => Any(options, form.Import)).File is { } import)
        {
            var file = import();
            file.Import(succeeded =>
            {
                if (succeeded && body.ApplyData(file.Data, false))
                    Refresh();
            });
            return;
        }
        foreach (var form in forms.Where(form => Any(options, form.Export)))
            _ = form.File().Export();
        foreach (var form in forms.Where(form => Any(options, form.Clear)))
        {
            if (form.File().Clear(true))
                Refresh();
        }
    }

    private void Operate(string name, int options, Options json, Options token, Options binary)
    {
        var key = CheckCode;
        if (Any(options, json))
            DoJsonOperateOptions(options, key);
        if (Any(options, token))
            DoTokenOperateOptions(options, key);
        if (!Any(options, json | token | binary))
            this.Error(name + "():Unknown Operation Options:{0}", options);
    }

    private static bool Any(int options, Options mask) => (options & (int)mask) != 0;
}
