using System.Globalization;

/// <summary>A number that floats over the battle, made of pictures of digits.</summary>
public class BattleInfoNumber(BattleInfoNumberCA ca) : BattleInfoBase(ca)
{
    /// <summary>Between two digits, in units of the world.</summary>
    public float interval;

    protected List<BattleTextBase> _numList = null!;

    private BattleTextBase? _tag;
    private SceneObject _digitArea = null!;
    private SceneObject _tagArea = null!;

    public new BattleInfoNumberCA ca => (BattleInfoNumberCA)base.ca;

    protected override (float Left, float Right, float Up) Reach
    {
        get
        {
            if (_numList.Count == 0)
                return default;
            var (first, last, start, scale) = (_numList[0], _numList[^1], _digitArea.LocalPosition.x, (float)ca.scale);
            return ((first.width / 2 - start) * scale, (start + last.x + last.width / 2) * scale, first.height / 2 * scale);
        }
    }

    public override void Init()
    {
        base.Init();
        _numList = [];
        _container.Name = "DamageNumber";
        var made = resManager.GetRes<Template>(ca.prefab)?.Instantiate(_container);
        _digitArea = made?.Find("Num") ?? new SceneObject("Num", _container);
        _tagArea = made?.Find("Tag") ?? new SceneObject("Tag", _container);
    }

    public override void InitParams()
    {
        base.InitParams();
        if (ca.tagId.id > 0)
            _tag = Add(ca.tagId, _tagArea);
        interval = ca.interval * 0.01f;
    }

    public override void RecyclePrivate()
    {
        _tag?.Recycle();
        _tag = null;
        ClearNumber();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.prefab, true, ca.prefab);
        base.Destroy();
    }

    /// <summary>Adds the digits of a number that isn't negative. The first one stands on the number's place.</summary>
    public virtual void SetNumber(int number)
    {
        Span<char> digits = stackalloc char[11];
        number.TryFormat(digits, out var count, provider: CultureInfo.InvariantCulture);
        var (x, halfBefore) = (0f, 0f);
        foreach (var digit in digits[..count])
        {
            if (ca.OrderOf(digit - '0') is not { id: > 0 } order)
                continue;
            var picture = Add(order, _digitArea);
            x += _numList.Count == 0 ? 0 : halfBefore + interval + picture.width / 2;
            picture.SetLocalPosition(x, 0, 0, 0, null);
            halfBefore = picture.width / 2;
            _numList.Add(picture);
        }
    }

    public void ClearNumber()
    {
        for (var index = _numList.Count - 1; index >= 0; index--)
            _numList[index].Recycle();
        _numList.Clear();
    }

    private BattleTextBase Add(FactoryOrder order, SceneObject area)
    {
        var picture = (BattleTextBase)_battleTextFactory.Produce(order.id)!;
        picture.SetParent(area);
        picture.SetLocalPosition(0, 0, 0, 0, null);
        return picture;
    }
}

/// <summary>The record of a floating number; the costs of cards use its digits too.</summary>
public class BattleInfoNumberCA : BattleInfoBaseCA
{
    /// <summary>A picture beside the number, such as a plus.</summary>
    [Reference<BattleTextFactory>("标签")] public FactoryOrder tagId = new();

    [Reference<BattleTextFactory>("数字0")] public FactoryOrder num0Id = new();
    [Reference<BattleTextFactory>("数字1")] public FactoryOrder num1Id = new();
    [Reference<BattleTextFactory>("数字2")] public FactoryOrder num2Id = new();
    [Reference<BattleTextFactory>("数字3")] public FactoryOrder num3Id = new();
    [Reference<BattleTextFactory>("数字4")] public FactoryOrder num4Id = new();
    [Reference<BattleTextFactory>("数字5")] public FactoryOrder num5Id = new();
    [Reference<BattleTextFactory>("数字6")] public FactoryOrder num6Id = new();
    [Reference<BattleTextFactory>("数字7")] public FactoryOrder num7Id = new();
    [Reference<BattleTextFactory>("数字8")] public FactoryOrder num8Id = new();
    [Reference<BattleTextFactory>("数字9")] public FactoryOrder num9Id = new();
    [Property("数字间隔")] public int interval;

    /// <summary>A template with the parts "Num" and "Tag".</summary>
    [Path("预制件路径")] public string prefab = "";

    public FactoryOrder? OrderOf(int num) => num switch
    {
        0 => num0Id,
        1 => num1Id,
        2 => num2Id,
        3 => num3Id,
        4 => num4Id,
        5 => num5Id,
        6 => num6Id,
        7 => num7Id,
        8 => num8Id,
        9 => num9Id,
        _ => null,
    };

    public BattleTextBaseCA? DigitOf(int num) => OrderOf(num)?.GetCA<BattleTextBaseCA>();
}
