/// <summary>A class to test patches with.</summary>
public class Test
{
    public void FuncA() => _ = new List<int>();
}

/// <summary>Logs each of its callbacks.</summary>
public class TestComponent : Component
{
    protected override void OnStarted() => Log.Error("A");

    protected override void OnFrame() => Log.Error("UpdateA");
}

/// <summary>A second component of that kind, with other messages.</summary>
public class TestNomo2 : Component
{
    protected override void OnStarted() => Log.Error("B");

    protected override void OnFrame() => Log.Error("UpdateB");
}
