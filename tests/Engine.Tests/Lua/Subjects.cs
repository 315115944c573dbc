namespace Engine.Tests.Lua;

public enum Weather { Clear, Rain, Snow }

public class Lamp
{
    public double oil = 2.5;
    public string name = "bow lamp";
    public int[] wicks = [1, 2, 3];
    public Dictionary<string, int> stock = new() { ["oil"] = 7 };
    public Vector3 place = new(1, 2, 3);
    public static int Count = 4;
    public Weather weather = Weather.Rain;
    public Action<int>? onLit;
    public event Action<string>? Flickered;

    public long Id => 9007199254740993;
    public Lamp? Next { get; set; }

    public double Burn(double much, double atLeast = 0.5) => oil = Math.Max(atLeast, oil - much);
    public string Pick(int number) => "int";
    public string Pick(string text) => "text";
    public string Pick(double number) => "double";
    public string Pick(Lamp lamp, bool flag = false) => "lamp";
    public int Sum(params int[] numbers) => numbers.Sum();

    public bool IsOwn(long id) => id == Id;

    public string Join(string start, object first, object second) => "two";

    public string Join(string start, params object[] rest) => start + rest.Length;

    public int CountAll(HashSet<int> numbers) => numbers.Count;
    public bool TryTake(string what, out int left) => stock.TryGetValue(what, out left);
    public void Call(Action<string, int> action) => action("lit", 3);
    public int Ask(Func<int, int> question) => question(20) + 1;
    public string Kind(object value) => value.GetType().Name;
    public int Total(List<int> numbers) => numbers.Sum();
    public string Describe(LampRecord record) => $"{record.title} {record.level}";
    public void Fail() => throw new InvalidOperationException("the glass is cracked");
    public void Flicker() => Flickered?.Invoke("twice");
    public static Lamp Make(string name) => new() { name = name };
}

public class LampRecord
{
    public string title = "";
    public int level;
}
