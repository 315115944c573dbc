using System.Collections;

/// <summary>An exercise with routines.</summary>
public class LearnRoutine : Component
{
    protected override void OnStarted() => StartRoutine(Wait3());

    private static IEnumerator Wait3()
    {
        Log.Info("開始協程");
        yield return Wait.For(3);
        Log.Info("三秒後");
        yield return Wait.For(3);
        Log.Info("再三秒後");
    }
}
