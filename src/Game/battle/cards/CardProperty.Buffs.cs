public partial class CardProperty
{
    /// <summary>Refuses buffs for a recycled card, which would otherwise keep them after its reuse.</summary>
    public virtual int AddBuff(BuffBase buff)
    {
        if (!isRecycled)
            return buffSystem.AddBuff(buff);
        buff.Recycle();
        return -1;
    }

    public virtual void UpdateBuff()
    {
        if (Battle.Steps.IsMoving)
            buffSystem.UpdateBuff();
    }

    public virtual int DispelAll() => buffSystem.DispelAll();

    public virtual int Dispel() => buffSystem.Dispel();

    public virtual int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect) => buffSystem.Dispel(buffId, dispelTime, isTriggerDispelEffect);

    public virtual int Dispel(string specialEffect, int dispelTime) => buffSystem.Dispel(specialEffect, dispelTime, false);

    public virtual int DispelByBuffType(int buffTypeId, int dispelTime, bool isTriggerDispelEffect) =>
        buffSystem.DispelByBuffType(buffTypeId, dispelTime, isTriggerDispelEffect);

    public virtual int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect) =>
        buffSystem.DispelByBaseEffect(baseEffect, isIncludeCantDispel, isTriggerDispelEffect);

    public virtual void BeforeAddBuff(BuffSustain buff) { }

    public virtual void BeforeRemoveBuff(BuffSustain buff) { }

    public virtual int GetTeamNO() => card?.owner?.GetTeamNO() ?? -1;
}
