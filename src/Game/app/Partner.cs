/// <summary>Finds those on the bus that are registered under the name of their class.</summary>
internal static class Partner
{
    public static T Manager<T>() where T : ManagerBase => (T)CBus.Instance.GetManager(typeof(T).Name)!;

    /// <summary>For one that some scenes, or a battle without a screen, do without.</summary>
    public static T? ManagerOrNone<T>() where T : ManagerBase => CBus.Instance.GetManager(typeof(T).Name, true) as T;

    public static T Factory<T>() where T : FactoryBase => (T)CBus.Instance.GetFactory(typeof(T).Name)!;

    /// <summary>For one that some scenes, or a battle without a screen, do without.</summary>
    public static T? FactoryOrNone<T>() where T : FactoryBase => CBus.Instance.HasFactory(typeof(T).Name) ? Factory<T>() : null;
}
