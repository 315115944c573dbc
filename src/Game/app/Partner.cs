/// <summary>Finds managers and factories that are registered on the bus under the name of their class.</summary>
internal static class Partner
{
    public static T Manager<T>() where T : ManagerBase => (T)CBus.Instance.GetManager(typeof(T).Name)!;

    /// <summary>None in scenes without this manager, or in a battle without a screen.</summary>
    public static T? ManagerOrNone<T>() where T : ManagerBase => CBus.Instance.GetManager(typeof(T).Name, true) as T;

    public static T Factory<T>() where T : FactoryBase => (T)CBus.Instance.GetFactory(typeof(T).Name)!;

    /// <summary>None in scenes without this factory, or in a battle without a screen.</summary>
    public static T? FactoryOrNone<T>() where T : FactoryBase => CBus.Instance.HasFactory(typeof(T).Name) ? Factory<T>() : null;
}
