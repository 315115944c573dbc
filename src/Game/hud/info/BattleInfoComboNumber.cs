/// <summary>A number that grows with every hit of a combo; its digits hop one after another.</summary>
public class BattleInfoComboNumber(BattleInfoComboNumberCA ca) : BattleInfoNumber(ca)
{
    private static BattleControlManager? Battle => Partner.ManagerOrNone<BattleControlManager>();

    private const float HopHeight = 50;

    /// <summary>The next digit to hop.</summary>
    public int mStartIndex;
    public bool bStartMove;

    /// <summary>No digit hops at the moment.</summary>
    public bool bChange;

    public string comboId = "";

    private int _number;

    public new BattleInfoComboNumberCA ca => (BattleInfoComboNumberCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        bStartMove = bChange = false;
        _number = mStartIndex = 0;
    }

    public void AddNum(int num)
    {
        _number += num;
        ClearNumber();
        SetNumber(_number);
        mStartIndex = 0;
        bStartMove = bChange = true;
        Pulse((float)ca.scaleTimes, (float)ca.scaleOnceDuration);
        _durationIndex = 0;
    }

    public override void Update()
    {
        // In slow motion the number waits with the battle, until it begins to disappear.
        if (Battle is not { isBulletTime: true, isLogicalFrame: false } || _durationIndex > _moveStartFrame)
            _durationIndex++;
        if (_durationIndex > _durationFrame)
        {
            bStartMove = false;
            Recycle();
            return;
        }
        if (_durationIndex == _moveStartFrame)
            StartDisappear();
        if (bStartMove)
            Hop();
    }

    public void StartDisappear()
    {
        _durationIndex = _moveStartFrame;
        Rise();
    }

    private void Hop()
    {
        if (!bChange || mStartIndex >= _numList.Count)
            return;
        bChange = false;
        _numList[mStartIndex].SetLocalMove((float)ca.moveUpDuration, (float)ca.moveDownDuration, AfterHop, HopHeight);
    }

    private void AfterHop()
    {
        if (bChange)
            return;
        bChange = true;
        mStartIndex++;
    }

    private void Pulse(float times, float seconds)
    {
        var least = (float)ca.scaleStart;
        Tweens.Sequence()
            .Append(Tweens.Scale(_container, Vector3.One * (least + times), seconds).SetEase(Ease.InQuad))
            .Append(Tweens.Scale(_container, Vector3.One * least, seconds).SetEase(Ease.OutQuad))
            .SetTarget(_container);
    }
}

/// <summary>The record of a number that grows with every hit of a combo. Times are seconds.</summary>
public class BattleInfoComboNumberCA : BattleInfoNumberCA
{
    [Property("上移时长")] public double moveUpDuration = 0.1;
    [Property("下移时长")] public double moveDownDuration = 0.05;

    /// <summary>How much larger it becomes with each hit.</summary>
    [Property("缩放倍数")] public double scaleTimes = 1.2;

    [Property("缩放时间")] public double scaleOnceDuration = 0.3;
}
