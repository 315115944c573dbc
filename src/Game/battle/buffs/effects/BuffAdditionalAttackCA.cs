/// <summary>The record of additional blows.</summary>
public class BuffAdditionalAttackCA : BuffSustainCA
{
    public List<BuffAdditionalAttackFVO> additionalBuffList = [];
}
