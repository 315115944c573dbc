/// <summary>A word that floats over the battle.</summary>
public class BattleInfoText(BattleInfoTextCA ca) : BattleInfoBase(ca)
{
    private BattleTextBase? _battleText;

    public new BattleInfoTextCA ca => (BattleInfoTextCA)base.ca;

    protected override (float Left, float Right, float Up) Reach => _battleText is { } word
        ? (word.width / 2 * (float)ca.scale, word.width / 2 * (float)ca.scale, word.height / 2 * (float)ca.scale)
        : default;

    public override void Init()
    {
        base.Init();
        _battleText = (BattleTextBase?)_battleTextFactory.Produce(ca.textId.id);
        _battleText?.SetParent(_container);
        _battleText?.SetLocalPosition(0, 0, 0, 0, null);
    }

    public override void Destroy()
    {
        _battleText?.Recycle();
        _battleText = null;
        base.Destroy();
    }
}

/// <summary>The record of a floating word.</summary>
public class BattleInfoTextCA : BattleInfoBaseCA
{
    [Reference<BattleTextFactory>("文字")] public FactoryOrder textId = new();
}
