public partial class AIController
{
    private int _skillFrameIndex;
    private int _skillLoopDelayIndex;
    private int _skillIndex;
    private int _energySkillIndex;
    private int _skillListDelay;

    // The skill chain runs once the entrance is over.
    private bool _isSkillStart;

    private void ResetSkills()
    {
        _skillFrameIndex = _skillLoopDelayIndex = _skillIndex = _energySkillIndex = 0;
        _isSkillStart = false;
        _skillListDelay = ca.isSkillDelay ? Formula.FromSeed(ca.minDelay, ca.maxDelay) : 0;
    }

    private void HandleSkill()
    {
        if (Target is null)
            return;
        HandleEnergySkill();
        if (ca.skillList.Count == 0)
            return;
        if (_skillLoopDelayIndex >= 1)
        {
            _skillLoopDelayIndex--;
            return;
        }
        _skillFrameIndex++;
        var skill = ca.skillList[_skillIndex];
        if (skill.activeFrame + _skillListDelay >= _skillFrameIndex)
            return;
        TryCommand(skill.actionId.id, skill.rangeSN, false);
        if (++_skillIndex < ca.skillList.Count)
            return;
        _skillIndex = _skillFrameIndex = 0;
        _skillLoopDelayIndex = ca.skillLoopDelayFrame;
    }

    private void HandleEnergySkill()
    {
        if (!ca.isUseEnergy || ca.energySkillList.Count == 0 || owner!.property.GetValueSN("Energy") < Property.GetDefaultMaxValueSN("Energy"))
            return;
        var skill = ca.energySkillList[_energySkillIndex];
        if (TryCommand(skill.actionId.id, skill.rangeSN, skill.isClearEnergy))
            _energySkillIndex = (_energySkillIndex + 1) % ca.energySkillList.Count;
    }

    // A negative range means no limit.
    private bool TryCommand(int actionId, long rangeSN, bool isClearEnergy)
    {
        if (rangeSN >= 0 && !IsTargetInRange(Target!, rangeSN))
            return false;
        var action = owner!.GetAction(actionId);
        action.isClearEnergy = isClearEnergy;
        SetAction(action, Target, 0, 0, 0);
        action.SetIsSkill(true);
        return true;
    }
}
