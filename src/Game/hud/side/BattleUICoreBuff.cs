/// <summary>Shows how often the battle's own buffs have worked.</summary>
public class BattleUICoreBuff
{
    public void InitCoreBuffView() { }

    public void RefreshCount() { }
}
