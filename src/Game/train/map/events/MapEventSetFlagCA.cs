namespace R.MapEvent;

/// <summary>Stores flags on the server.</summary>
public class MapEventSetFlagCA : MapEventCA
{
    [Property("group名")] public string group = "";
    [Property("清空group | 先清空再导入")] public bool removeGroup;
    [Property("操作组", Columns = "flagKey#flagValue")] public List<SetFlagFVO> opes = [];
}

/// <summary>A flag to store.</summary>
public class SetFlagFVO
{
    [Property("关键字")] public string flagKey = "";
    [Property("要存的值")] public string flagValue = "";
}
