/// <summary>Summons more foes into the group.</summary>
public class EnemySummonWeapon(CABase ca) : EnemyReleaseWeapon(ca)
{
    private const float NearPlayer = 3;

    private SceneObject? _last;

    public new EnemySummonWeaponCA ca => (EnemySummonWeaponCA)base.ca;

    public AdvUnitFactory advUnitFactory = null!;

    public override void Init()
    {
        base.Init();
        advUnitFactory = Partner.Factory<AdvUnitFactory>();
    }

    protected override void Release(int row, int place)
    {
        var unit = (AdvUnit)advUnitFactory.Produce(ca.unitid.id)!;
        var view = unit.view!;
        if (row == 0 && place == 0 || !Alive(_last))
            _last = master.Owner;
        var turn = row * (float)(ca.genLastAngle + ca.newlineAngle) + (ca.genAngle == -1 ? 0 : (float)ca.genAngle);
        view.Position = ca.genAngle == -1 && Alive(target) ? target.Owner.Position + Arena.Around(NearPlayer) : isSample ? pos : master.Owner.Position;
        view.EulerAngles = _last.EulerAngles + new Vector3(0, turn, 0);
        _last = view;
        unit.ctrl!.startPos = view.Position;
        unit.group = master.master?.group;
        unit.group?.advEnemyProducts.Add(unit);
    }
}

/// <summary>Summons more foes.</summary>
public class EnemySummonWeaponCA : EnemyReleaseWeaponCA
{
    [Reference<AdvUnitFactory>("单位id", After = nameof(audio))] public FactoryOrder unitid = new();
}
