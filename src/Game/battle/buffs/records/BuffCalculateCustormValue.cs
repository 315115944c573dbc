/// <summary>Notes the result of a formula for the action.</summary>
public class BuffCalculateCustormValue(BuffCalculateCustormValueCA ca) : BuffBase(ca)
{
    public new BuffCalculateCustormValueCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        snapshot!.SetAttributeBase(CalculateSN(target), ca.tag, "Number", true);
        OnEnd();
        return 0;
    }

    // The values stand in the text as digits, with all that follows for signs and brackets.
    private long CalculateSN(IBuffSystem holder)
    {
        var text = ca.Pattern;
        foreach (var name in ca.Names)
            text = text.Replace(name, ValueOf(name, holder).ToString());
        try
        {
            return new ComputeExpression().AddNode(text).GetValueSN();
        }
        catch (Exception failure) when (failure is InvalidOperationException or ArgumentException)
        {
            return SafeMath.safeNumberTime;
        }
    }

    private long ValueOf(string name, IBuffSystem holder)
    {
        if (name.Length <= ca.targetPrefix.Length || !name.StartsWith(ca.targetPrefix, StringComparison.Ordinal))
            return snapshot!.GetValueSN(name, ca.IsCustom(name));
        var rest = name[ca.targetPrefix.Length..];
        return ca.IsCustom(name) || ca.IsCustom(rest)
            ? holder.property.GetSkillParam(-1, rest)
            : Formula.GetValueSNBySource("Target" + rest, SafeMath.safeNumberTime, snapshot!, false, holder, owner);
    }
}
