/// <summary>A class to try a patch on.</summary>
public class Test
{
    public void FuncA() => _ = new List<int>();
}

/// <summary>Tells at each of its callbacks that it runs.</summary>
public class TestComponent : Component
{
    protected override void OnStarted() => Log.Error("A");

    protected override void OnFrame() => Log.Error("UpdateA");
}

/// <summary>A second one, to tell two of them apart.</summary>
public class TestNomo2 : Component
{
    protected override void OnStarted() => Log.Error("B");

    protected override void OnFrame() => Log.Error("UpdateB");
}
