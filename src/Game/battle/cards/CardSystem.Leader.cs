public partial class CardSystem
{
    private readonly List<LeaderCardConditionBase> _leaderCardConditionList = [];
    private readonly Holders _leaderCardBans = new();
    private bool _isLeaderCardEnable;
    private bool _isLeaderCardDestroy;
    private int _leaderCardBaseCDIndex;

    /// <summary>Whether the leader's card can be played.</summary>
    public bool isLeaderCardEnable => _isLeaderCardEnable && !_isLeaderCardDestroy && !_leaderCardBans.Any;

    /// <summary>A hash of the timer and of the progress of all conditions that charge the leader's card.</summary>
    internal long LeaderCharge
    {
        get
        {
            long charge = _leaderCardBaseCDIndex;
            foreach (var condition in _leaderCardConditionList)
                charge = charge * 1009 + condition.Progress;
            return charge;
        }
    }

    public void SetLeaderCard(CardProperty card)
    {
        leaderCard = card;
        card.isLeaderCard = true;
        SetLeaderCardHandIndexLogical();
    }

    public void SetLeaderCardHandIndexLogical()
    {
        if (leaderCard is not null)
            leaderCard.handIndexLogical = leaderCardLogicalIndex;
    }

    /// <summary>Marks the leader's card as used up: it can't be played again.</summary>
    public void SetLeaderCardDestroy(bool isDestroy) => _isLeaderCardDestroy = isDestroy;

    public void SetLeaderCardEnable(bool isEnable)
    {
        var isNew = isEnable && !_isLeaderCardEnable;
        // Set before the buff is added, which may lead to another call.
        _isLeaderCardEnable = isEnable;
        // During a ban the card may become ready, but the buff waits for the end of the ban.
        if (isNew && !_leaderCardBans.Any && leaderCard?.card is { skillCA: { leaderCardEnableBuffId.id: > 0 } skill, owner: { isAlive: true } owner } card)
            AddEnableBuff(leaderCard, card, skill, owner);
    }

    /// <summary>Replaces the conditions that charge the leader's card by those of a skill.</summary>
    public void SetLeaderCardCondition(SkillActiveCA ca)
    {
        ClearLeaderCardCondition();
        foreach (var row in ca.leaderCardConditionList)
            AddLeaderCardCondition(row.leaderCardConditionFO.id);
        StartLeaderCardProgress();
    }

    public void SetLeaderCardCondition()
    {
        if (leaderCard?.card?.skillCA is { } skill)
            SetLeaderCardCondition(skill);
    }

    public void ClearLeaderCardCondition()
    {
        foreach (var condition in _leaderCardConditionList)
            condition.Recycle();
        _leaderCardConditionList.Clear();
    }

    /// <summary>Restarts the charge.</summary>
    public void StartLeaderCardProgress()
    {
        for (var index = 0; index < _leaderCardConditionList.Count; index++)
            _leaderCardConditionList[index].Start(LeaderCardConditionFinishCheck);
        _leaderCardBaseCDIndex = _config.leaderCardBaseCDFrame;
        LeaderCardConditionFinishCheck(true);
        if (_leaderCardBans.Any)
            BuffBanProgressing(false);
    }

    /// <summary>The callback of the conditions. The card is ready when all of them are met and the minimum time is over.</summary>
    public void LeaderCardConditionFinishCheck(bool isFinish)
    {
        foreach (var condition in _leaderCardConditionList)
            if (!condition.isFinished)
            {
                SetLeaderCardEnable(false);
                return;
            }
        if (_leaderCardBaseCDIndex < 1)
            SetLeaderCardEnable(isFinish);
    }

    /// <summary>The progress of the leader's card, from 0 to 1.</summary>
    public float GetLeaderCardProgressPercent()
    {
        if (leaderCard?.card?.owner is { isAlive: false })
            return 0;
        var sum = 0f;
        foreach (var condition in _leaderCardConditionList)
            sum += condition.GetProgressPercent();
        var charge = _leaderCardConditionList.Count == 0 ? 1 : sum / _leaderCardConditionList.Count;
        var time = _config.leaderCardBaseCDFrame > 0 ? 1 - (float)_leaderCardBaseCDIndex / _config.leaderCardBaseCDFrame : 1;
        return Math.Min(charge, time);
    }

    /// <summary>Charges the leader's card immediately.</summary>
    public void OrderFullLeaderProgress()
    {
        _leaderCardBaseCDIndex = 0;
        for (var index = 0; index < _leaderCardConditionList.Count; index++)
            _leaderCardConditionList[index].OrderSetProgress(_leaderCardConditionList[index].ca.progressMax);
    }

    /// <summary>Despite its name, true resumes the charge, and false stops it.</summary>
    public void BuffBanProgressing(bool isProgressing)
    {
        foreach (var condition in _leaderCardConditionList)
            condition.BuffBanProgressing(isProgressing);
    }

    /// <summary>Prevents the leader's card from being played or charged, until the last buff that does so ends.</summary>
    internal void BanLeaderCard(BuffSustain buff, bool isBanned)
    {
        _leaderCardBans.Set(buff, isBanned);
        var isFree = !_leaderCardBans.Any;
        // The card counts as newly ready, so its owner gets the buff for that.
        if (isFree && isLeaderCardEnable)
        {
            SetLeaderCardEnable(false);
            SetLeaderCardEnable(true);
        }
        BuffBanProgressing(isFree);
    }

    /// <summary>Restarts the charge after the leader's card was played. The card isn't moved.</summary>
    internal void RestartLeaderCard(bool isDestroy)
    {
        SetLeaderCardEnable(false);
        StartLeaderCardProgress();
        if (isDestroy)
            SetLeaderCardDestroy(true);
    }

    private void AddLeaderCardCondition(int id)
    {
        var condition = (LeaderCardConditionBase)LeaderConditions.Produce(id)!;
        condition.teamData = _teamData;
        _leaderCardConditionList.Add(condition);
    }

    private void AddEnableBuff(CardProperty held, Card card, SkillActiveCA skill, Unit owner)
    {
        var snapshot = Snapshots.NewSnapshot();
        snapshot.Clone(owner.property.snapshot, true);
        snapshot.SetTargetCard(card, -1);
        var data = Snapshots.NewActionData();
        snapshot.actionData = data;
        data.SetSkillParamSN(owner.property.GetSkillParam(-1));
        data.AddSkillParamSN(owner.property.GetSkillParam(skill.id));
        data.SetSourceCard(card);
        data.SetBuffExchange(owner);
        var buff = Buffs.Produce(skill.leaderCardEnableBuffId.id, owner, snapshot, null, owner, owner.GetUnitOffsetPosition(), false, skill.id, owner.sid);
        if (buff is not null)
        {
            buff.snapshot?.SetSkillRateSN(skill, held.GetCardLv());
            owner.AddBuff(buff);
        }
        snapshot.Recycle();
    }
}
