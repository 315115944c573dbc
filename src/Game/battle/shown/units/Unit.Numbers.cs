public partial class Unit
{
    private void ShowDamage(in DamageHit hit)
    {
        if (hit is { IsDamage: true, IsImmune: true })
        {
            if (hit.ShowsImmune)
                ShowText(Enum_UI.BattleInfoType.AllyImmune, Enum_UI.BattleInfoType.EnemyImmune);
            return;
        }
        if (!hit.IsShown || hit.AmountSN == 0 || hit is { IsDamage: true, LeftSN: < 1 })
            return;
        // A heal shows its full amount, including the overflow.
        var shownSN = hit.IsDamage ? hit.LeftSN : -SafeMath.Floor(hit.AmountSN);
        var source = hit.Buff.owner;
        var atkSN = (hit.IsDamage ? source : this)?.property.GetValueSN("Atk") ?? 0;
        var number = Partner.ManagerOrNone<BattleInfoManager>()?.CreateNumber(
            Side, source?.Side == Enum_Unit.Side.TeamSys, hit.Type, hit.IsSkill, hit.IsCrit, shownSN, atkSN);
        number?.SetNumber(SafeMath.SafeNumberToInt(shownSN));
        Place(number);
    }

    private void ShowText(Enum_UI.BattleInfoType ofAlly, Enum_UI.BattleInfoType ofEnemy) =>
        Place(Partner.ManagerOrNone<BattleInfoManager>()?.CreateText((int)(Side == Enum_Unit.Side.Team1 ? ofAlly : ofEnemy)));

    private void Place(BattleInfoBase? info) => info?.SetPositionSN(x_SN, y_SN + yOffset_SN, z_SN);
}
