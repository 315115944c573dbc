public partial class CardWithCost
{
    private Tween? _positionTweener;
    private Tween? _scaleTweener;
    private Tween? _rotateTweener;

    public void InitTween() => isTweening = false;

    /// <summary>Stops every movement of the card at its present place.</summary>
    public void ClearTween()
    {
        Tweens.Kill(Owner);
        SetWidth(1);
        _positionTweener = _scaleTweener = _rotateTweener = null;
    }

    public void SetPosition(float x, float y, float z, bool isNeedTween, float tweenTime, Action? callback)
    {
        _positionTweener?.Kill();
        _positionTweener = isNeedTween ? Tweens.MoveLocal(Owner, new(x, y, z), tweenTime).SetEase(Ease.OutQuint).OnComplete(callback) : null;
        if (isNeedTween)
            return;
        Owner.LocalPosition = new(x, y, z);
        callback?.Invoke();
    }

    public void SetRotation(float x, float y, float z, bool isNeedTween, float tweenTime, Action? callback)
    {
        _rotateTweener?.Kill();
        _rotateTweener = isNeedTween ? Tweens.Rotate(Owner, new(x, y, z), tweenTime).SetEase(Ease.OutBack).OnComplete(callback) : null;
        if (isNeedTween)
            return;
        Owner.LocalEulerAngles = new(x, y, z);
        callback?.Invoke();
    }

    public void SetScale(float x, float y, float z, bool isNeedTween, float tweenTime, Action? callback)
    {
        _scaleTweener?.Kill();
        _scaleTweener = isNeedTween ? Tweens.Scale(Owner, new(x, y, z), tweenTime).SetEase(Ease.OutBack).OnComplete(callback) : null;
        if (isNeedTween)
            return;
        Owner.LocalScale = new(x, y, z);
        callback?.Invoke();
    }

    /// <summary>Turns the card's face to the player.</summary>
    public void TurnDownToUp() => Turn(SetFaceDown, SetFaceUp);

    /// <summary>Turns the card's back to the player.</summary>
    public void TurnUpToDown() => Turn(SetFaceUp, SetFaceDown);

    private void Turn(Action before, Action after)
    {
        _isViewLock = true;
        _isMouseEnable = false;
        var time = BattleUIConfig.instance.turn90Time;
        Tweens.Sequence()
            .AppendCallback(before)
            .Append(Tweens.Value(1, 0, time, SetWidth, Owner))
            .AppendCallback(after)
            .Append(Tweens.Value(0, 1, time, SetWidth, Owner))
            .AppendCallback(() => _isMouseEnable = true)
            .SetTarget(Owner);
    }

    // Narrows the face and the back instead of the card, which may be growing at the same time.
    private void SetWidth(float share)
    {
        _front.LocalScale = _front.LocalScale with { x = _front.LocalScale.y * share };
        _back.LocalScale = _back.LocalScale with { x = _back.LocalScale.y * share };
    }
}
