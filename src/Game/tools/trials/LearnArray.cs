/// <summary>An exercise with arrays.</summary>
public class LearnArray : Component
{
    public int enemy1 = 50, enemy2 = 150, enemy3 = 90;
    public int[] enemys = [];
    public float[] speeds = [];
    public SceneObject[] enemyObjs = [];
    public int[] array1 = [];
    public int[] array2 = new int[10];
    public int[] array3 = [100, 200, 300];
    public SceneObject[] players = [];

    protected override void OnCreated()
    {
        Log.Info($"取得第二筆資料：{array3[2]}");
        array3[2] = 999;
        Log.Info($"陣列 2 數量：{array2.Length}");
        players = [.. World.All.Append(World.Persistent).SelectMany(scene => scene.Roots).SelectMany(Tagged)];
    }

    private static IEnumerable<SceneObject> Tagged(SceneObject thing) =>
        thing.Children.SelectMany(Tagged).Prepend(thing).Where(found => found != thing || thing.Tag == "Player");
}

/// <summary>An exercise with loops over the results of <see cref="LearnArray"/>.</summary>
public class LearnFor : Component
{
    public LearnArray? learnArray;

    protected override void OnStarted()
    {
        for (var n = 50; n > 0; n--)
            Log.Info($"while 迴圈：{n}");
        for (var i = 0; i < 10; i++)
            Log.Info($"for 迴圈：{i}");
        foreach (var player in learnArray?.players ?? [])
            Log.Info(player.Name);
    }
}
