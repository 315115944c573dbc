/// <summary>The record of a hit or a heal.</summary>
public class BuffDamageCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageType"/>.</summary>
    public string type = "";

    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string source = "";

    public string customDataTag = "";
    public long skillRateFactorSN;
    public string skillRateTag = "";

    /// <summary>The action's own rate multiplies the record's in place of replacing it.</summary>
    public bool skillMultTag;

    /// <summary>The name of an <see cref="Enum_Buff.SkillSelect"/>.</summary>
    public string skillSelect = "Default";

    public bool isNotShowDamage;
    public bool isNotRecord;
    public bool banCrit;
    public bool isMustCrit;

    /// <summary>Defence doesn't count.</summary>
    public bool isStraightDamage;

    public bool isNoAdditionalAttack;
    public double shakeXPerFrame;
    public int shakeDuration;

    /// <summary>The name under which the action notes the amount.</summary>
    public string setCustomValue = "";

    public bool isHitSpakle;
}
