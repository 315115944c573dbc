using QV.Core.Load.Protocol.Data;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Serializable.Protocol.Data;

namespace QV.Core.Load.Data;

/// <summary>The record of a bundle; using it also uses the bundles it depends on.</summary>
public sealed class AbInfo : AssetBase, IAbInfo
{
    private bool _isPassing;

    public string? AbId => Key;
    public BundleType AbType { get; private set; }
    public IResourceBundle? Ab { get; private set; }
    public bool MainManifest { get; private set; }
    public bool IsDefault => false;
    public bool UnloadAll { get; private set; }
    public long DataSize => 0;
    public ISAssetVersion? Version => null;
    public List<IAbInfo>? Depends { get; private set; }

    public void SetInfo(string? bundleId, int options, bool isAsync, bool unloadAll, float coolTime)
    {
        SetInfo(bundleId, options, SignalGroupType.AssetBundle, isAsync, coolTime);
        UnloadAll = unloadAll;
    }

    public void SetAb(BundleType type, IResourceBundle? bundle, bool mainManifest) => (AbType, Ab, MainManifest) = (type, bundle, mainManifest);

    public void UpdateDepends(List<IAbInfo>? depends) => Depends = depends;

    public override void Use()
    {
        PassOn(static bundle => bundle.Use());
        base.Use();
    }

    public override void UnUse(bool force)
    {
        PassOn(static bundle => bundle.UnUse(false));
        base.UnUse(force);
    }

    // The record's next bundle must not release this one.
    public override void Clear()
    {
        base.Clear();
        (Ab, Depends) = (null, null);
    }

    protected override bool ReleaseSelf()
    {
        Ab?.Unload(UnloadAll);
        Ab = null;
        return true;
    }

    // Bundles may depend on each other.
    private void PassOn(Action<IAbInfo> call)
    {
        if (_isPassing)
            return;
        _isPassing = true;
        try
        {
            foreach (var bundle in (Depends ?? []).Where(static bundle => bundle is { Valid: true }))
                call(bundle);
        }
        finally
        {
            _isPassing = false;
        }
    }
}
