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
    public string Kind(int id, string text) => "int";
    public string Kind(long id, string text) => "long";
    public int Split(int whole, out int half, int by, ref int rest) => (half = whole / by) + (rest += whole % by);
    public string Try(Action action)
    {
        try
        {
            action();
            return "fine";
        }
        catch (Exception failure)
        {
            return failure.GetType().Name;
        }
    }

    public string Show<T>(T value) => typeof(T).Name;
    public string Show<T>(List<T> values, int more) => typeof(T).Name + (values.Count + more);
    public static Lamp Make(string name) => new() { name = name };
}

/// <summary>Keeps lamps under numbers and under texts.</summary>
public class Shelf
{
    private readonly Dictionary<string, Lamp> _lamps = [];

    public int Count => _lamps.Count;
    public Lamp this[string name] { get => _lamps[name]; set => _lamps[name] = value; }
    public Lamp this[int place] { get => _lamps[$"lamp{place}"]; set => _lamps[$"lamp{place}"] = value; }
}

public static class ShelfExtensions
{
    public static string Label(this Shelf shelf, string before = "shelf of ") => before + shelf.Count;
    public static T? Pick<T>(this IReadOnlyList<T> items, Func<T, bool> fits) => items.FirstOrDefault(fits);
}

public class LampRecord
{
    public string title = "";
    public int level;
}
