namespace tarn.home.state;

/// <summary>Uses a piece of furniture.</summary>
public class WorkState(StateMachine machine) : CharacterState(machine)
{
    private bool _placesModelNextFrame, _resetsModelNextFrame;

    /// <summary>Whether the final animations have begun; the seat is free already.</summary>
    private bool _isLeaving;

    public float startTime;
    public HomeFurnitureOpPosVO? posVo;
    public HomeFurniture? homeFurniture;

    public override enCharacterStates staType => enCharacterStates.work;

    public override void Enter(object? param)
    {
        (startTime, posVo, _isLeaving) = ((float)Clock.Now, null, false);
        Do(param);
    }

    public override void Do(object? param)
    {
        Use((HomeFurniture)param!);
        if ((posVo ??= master.PlaceAt(homeFurniture)) is not { } place)
            return;
        master.flipPart?.SetFlip(!place.horizontalFlip);
        if (animePart?.ContainsAnimationName(place.actionBeforeName1) != true)
            Begin(place);
        else
            animePart.Play(place.actionBeforeName1, false, () =>
            {
                if (!animePart.ContainsAnimationName(place.actionBeforeName2))
                {
                    Begin(place);
                    return;
                }
                _placesModelNextFrame = true;
                animePart.Play(place.actionBeforeName2, false, () => animePart.Play(place.actionName, true));
            });
    }

    public override void Update()
    {
        if (_placesModelNextFrame && animePart?.model is { } model && posVo is not null)
            model.LocalPosition = HomeCharacter.OffsetOf(posVo);
        if (_resetsModelNextFrame)
            animePart?.ResetModelPosition();
        _placesModelNextFrame = _resetsModelNextFrame = false;
        if (master.workPart is { workPause: true })
            startTime = (float)Clock.Now;
    }

    /// <summary>Passengers keep their seats while there are enough; all others leave when their time is over.</summary>
    public override bool CanLeave(CharacterState nextState)
    {
        // What it does next begins after the final animations.
        if (_isLeaving)
            return false;
        var people = HomeCharacterManager.Current;
        if (HomeCharacterManager.IsPassengerSeat(homeFurniture) && people.curPassengerSitNum <= people.passengerSitNum)
            return false;
        if (master.workPart is not { } work)
            return true;
        if (work is { opStartTime: > 0, opTime: > 0 })
            return Clock.Now - work.opStartTime > work.opTime;
        return work.opTime >= 0 && Clock.Now - startTime >= work.workTime && !work.workPause;
    }

    public override void Leave()
    {
        GetUp();
        End();
        animePart?.ResetModelPosition();
    }

    /// <summary>Plays the final animations before it leaves.</summary>
    public void Leave(Action callBack)
    {
        GetUp();
        _isLeaving = true;
        var place = master.PlaceAt(homeFurniture)!;
        animePart!.Play(place.actionAfterName1, false, () =>
        {
            _resetsModelNextFrame = true;
            if (animePart.ContainsAnimationName(place.actionAfterName2))
                animePart.Play(place.actionAfterName2, false, Finish);
            else
                Finish();
        });

        void Finish()
        {
            End();
            animePart.ResetModelPosition();
            callBack();
        }
    }

    public override void OnDestroy() => End();

    /// <summary>Uses the furniture without animations. The caller counts its seat.</summary>
    internal void Take(HomeFurniture furniture)
    {
        if (!_isLeaving)
            HomeCharacterManager.Current.AddOrReduceSitNum(homeFurniture, false);
        (homeFurniture, startTime, _isLeaving) = (furniture, (float)Clock.Now, false);
        posVo = master.PlaceAt(furniture) ?? posVo;
    }

    private void Begin(HomeFurnitureOpPosVO place)
    {
        _placesModelNextFrame = true;
        animePart?.Play(place.actionName, true);
    }

    private void Use(HomeFurniture furniture)
    {
        if (furniture != homeFurniture)
        {
            HomeCharacterManager.Current.AddOrReduceSitNum(homeFurniture, false);
            HomeCharacterManager.Current.AddOrReduceSitNum(furniture, true);
            homeFurniture?.RemoveUser(master);
        }
        furniture.AddUser(master);
        homeFurniture = furniture;
    }

    private void GetUp()
    {
        if (_isLeaving)
            return;
        HomeCharacterManager.Current.AddOrReduceSitNum(homeFurniture, false);
        master.workPart?.SetLastWork(homeFurniture);
    }

    private void End()
    {
        homeFurniture?.RemoveUser(master);
        homeFurniture = null;
    }
}
