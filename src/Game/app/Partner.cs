/// <summary>Finds the managers and factories that are registered on the bus under the name of their class.</summary>
internal static class Partner
{
    public static T Manager<T>() where T : ManagerBase => ManagerOrNone<T>() ?? (T)CBus.Instance.GetManager(typeof(T).Name)!;

    /// <summary>For managers that some scenes, or a battle without a screen, do without.</summary>
    public static T? ManagerOrNone<T>() where T : ManagerBase => Found<T>.Get(static () => CBus.Instance.GetManager(typeof(T).Name, true) as T);

    public static T Factory<T>() where T : FactoryBase => FactoryOrNone<T>() ?? (T)CBus.Instance.GetFactory(typeof(T).Name)!;

    /// <summary>For factories that some scenes, or a battle without a screen, do without.</summary>
    public static T? FactoryOrNone<T>() where T : FactoryBase =>
        Found<T>.Get(static () => CBus.Instance.HasFactory(typeof(T).Name) ? (T)CBus.Instance.GetFactory(typeof(T).Name)! : null);

    /// <summary>Caches the result until a registration changes; a patched bus is asked every time.</summary>
    private static class Found<T> where T : class
    {
        private static T? _partner;
        private static int _changes = -1;

        public static T? Get(Func<T?> find)
        {
            if (RUZUManager.HasBDID(nameof(CBus)))
                return find();
            if (_changes != CBus.Changes)
                (_partner, _changes) = (find(), CBus.Changes);
            return _partner;
        }
    }
}
