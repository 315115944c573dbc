using System.Collections;
using System.Reflection;
using System.Xml;

namespace R;

public partial class FactoryBase
{
    /// <summary>The record of a global id, read on first use; none if its kind is unknown.</summary>
    public virtual CABase? GetCA(int id, bool isRefresh)
    {
        if (isRefresh || !_records.ContainsKey(id))
            CreateCA(id, isRefresh);
        return _records.Get(id);
    }

    /// <summary>Whether there is such a record; doesn't read it.</summary>
    public virtual bool HasRecord(int id)
    {
        if (_records.ContainsKey(id))
            return true;
        LoadData();
        return _factoryData?.dataDic.ContainsKey(id) == true;
    }

    public virtual CABase? GetCA(string idCN, bool isRefresh) =>
        GetFactoryData().idCN2IdDic.TryGetValue(idCN, out var id) ? GetCA(id, isRefresh) : null;

    /// <summary>The record as its class; what most of the game calls.</summary>
    public T? GetCA<T>(int id) where T : CABase
    {
        if (RUZUManager.HasBDID(alias) && RUZUManager.BDBreak(alias, "beforeGetCA", this, id))
            return (T?)RUZUManager.Instance!.saveRt.Target;
        if (!_records.TryGetValue(id, out var ca))
        {
            CreateCA(id, false);
            ca = _records.GetValueOrDefault(id) ?? throw new KeyNotFoundException($"{alias}: the kind of record {id} is unknown.");
        }
        if (RUZUManager.HasBDID(alias))
            RUZUManager.BDBreak(alias, "afterGetCA", this, ca);
        return (T?)ca;
    }

    public T? GetCA<T>(string idCN) where T : CABase => GetCA<T>(GetFactoryData().idCN2IdDic[idCN]);

    /// <summary>Reads every record of the loaded data.</summary>
    public void PrepareAllCA()
    {
        foreach (var id in GetFactoryData().dataDic.Keys)
            GetCA(id, false);
    }

    /// <summary>Adds a record that is created in code; an existing one is kept.</summary>
    protected internal void KeepRecord(int id, string mod, CABase ca)
    {
        if (CADic.ContainsKey(id))
            return;
        ca.id = id;
        ca.idCN = mod;
        ca.mod = mod;
        ca.modVO = GetMod(mod);
        ca.factory = this;
        ca.Init();
        CADic[id] = ca;
    }

    public void ClearCADicCache() => _records.Clear();

    /// <summary>Lets records be read again; those that were created in code are kept.</summary>
    internal void ForgetReadRecords()
    {
        foreach (var id in _factoryData?.dataDic.Keys ?? Enumerable.Empty<int>())
            _records.Remove(id);
    }

    /// <summary>Reads one record again from a given row; holders of the old record see the new values.</summary>
    public CABase? ReplaceCA(int id, XmlElement item)
    {
        if (!GetFactoryData().dataDic.ContainsKey(id))
        {
            Log.Info(Missing(id, "xml"));
            return null;
        }
        var row = ConfigRow.Read(item.OuterXml.AsMemory());
        if (GetMod(row.Text("mod") ?? "") is not { } mod)
            return null;
        var ca = Deserialize(row, mod);
        ca.Init();
        if (_records.TryGetValue(id, out var cached))
            CopyFields(ca, cached);
        else
            _records[id] = ca;
        return ca;
    }

    /// <summary>Takes a new or changed row from an editor and reads its record again; holders of the old record see the new values.</summary>
    public CABase? TakeRow(int id, XmlElement item)
    {
        GetFactoryData().TakeRow(id, item);
        return GetCA(id, true);
    }

    public virtual CABase? CloneCA(string idCN, bool deepCopy) => GetCA(idCN, false) is { } ca ? CloneCA(ca, deepCopy) : null;

    public virtual CABase? CloneCA(int id, bool deepCopy) => GetCA(id, false) is { } ca ? CloneCA(ca, deepCopy) : null;

    /// <summary>A copy that no look-up returns; a deep one has rows of its own.</summary>
    public virtual CABase CloneCA(CABase from, bool deepCopy)
    {
        var copy = (CABase)Activator.CreateInstance(from.GetType())!;
        foreach (var property in from.modVO!.propertyList)
        {
            if (!from.CAFieldInfoDic.TryGetValue(property.name, out var field))
                continue;
            var value = field.GetValue(from);
            field.SetValue(copy, deepCopy && value is IList list ? CopyList(list) : value);
        }
        copy.mod = from.mod;
        copy.modVO = from.modVO;
        copy.id = from.id;
        copy.factory = from.factory;
        copy.idCN = from.idCN + "_拷贝";
        return copy;
    }

    private void CreateCA(int id, bool isRefresh)
    {
        LoadData();
        if (ReadCA(id) is not { } ca)
            return;
        ca.Init();
        if (isRefresh && _records.TryGetValue(id, out var cached))
            CopyFields(ca, cached);
        else
            _records[id] = ca;
    }

    private CABase? ReadCA(int id)
    {
        var form = GameSetting.Instance.factoryDataType;
        if (form is not ("xml" or "bin"))
            throw new InvalidOperationException($"FactoryBase不支持的数据格式：{form}，请检查GameSetting.txt或联系程序员支持");
        if (_factoryData is null || !_factoryData.dataDic.TryGetValue(id, out var place))
            throw new KeyNotFoundException(Missing(id, form));
        // A factory without a binary file has fallen back to its text.
        if (place?.Read() is { } row)
            return GetMod(row.Text("mod") ?? "") is { } mod ? Deserialize(row, mod)
                : form == "xml" ? null : throw new KeyNotFoundException($"{alias}: {row.Text("mod")}");
        if (_factoryData.binaryDataDic!.TryGetValue(id, out var section))
            return ((Resource.AllBin.TarnBinarySection)section).DeserializeCAShortCut(this);
        var message = $"R:id = {id}; 工厂：{nameCN}";
        Log.Error(message);
        throw new KeyNotFoundException(message);
    }

    private string Missing(int id, string form) => $"工厂{alias}创建CA：{id}时在{form}找不到数据";

    private void CopyFields(CABase from, CABase to)
    {
        if (GetMod(from.mod) is not { } mod)
            return;
        foreach (var property in mod.propertyList)
            if (from.CAFieldInfoDic.TryGetValue(property.name, out var field))
                field.SetValue(to, field.GetValue(from));
    }

    private static IList CopyList(IList list)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list)
            copy.Add(item is null or string || item.GetType().IsValueType ? item : CopyItem(item));
        return copy;
    }

    private static object CopyItem(object item)
    {
        if (item is Dictionary<string, object?> map)
            return new Dictionary<string, object?>(map);
        var copy = Activator.CreateInstance(item.GetType())!;
        for (var type = item.GetType(); type is not null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                field.SetValue(copy, field.GetValue(item));
        return copy;
    }
}
