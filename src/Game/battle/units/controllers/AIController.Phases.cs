public partial class AIController
{
    /// <summary>The progress of a unit's change to its next phase.</summary>
    public enum ShapeShiftState
    {
        start, processing, end,
    }

    /// <summary>The share of hit points at which the next phase begins; 0 when there is none.</summary>
    public long shapeShiftHpPercentSN;

    public ShapeShiftState shapeShiftState;

    private AIController? _shapeShiftController;
    private int _shapeShiftIndex;
    private int _showUpIndex;

    /// <summary>Plays the next action of the entrance. Returns true when the entrance is over and the skills begin.</summary>
    public bool ShowUp()
    {
        isVisible = true;
        if (_shapeShiftController is not null)
        {
            if (!_shapeShiftController.ShowUp())
                return false;
        }
        else if (FindEntrance())
        {
            var action = owner!.GetAction(ca.showupSkillList[_showUpIndex++].actionId.id);
            action.isShowUp = true;
            SetAction(action, null, owner.x_SN + (int)owner.direction * 1000, 0, 0);
            return false;
        }
        _isSkillStart = true;
        if (shapeShiftState == ShapeShiftState.processing)
            ShapeShiftEnd();
        return true;
    }

    /// <summary>Starts the change to the next phase, which follows when the running action ends. The unit takes no damage until the new phase's entrance is over.</summary>
    public void ShapShiftStart() => shapeShiftState = ShapeShiftState.start;

    /// <summary>Activates the controller of the next phase.</summary>
    public void ShapeShift()
    {
        var next = (AIController)ca.shapeShiftList[_shapeShiftIndex].controllerID.factory.Produce(ca.shapeShiftList[_shapeShiftIndex].controllerID.id)!;
        _shapeShiftController?.Recycle();
        _shapeShiftController = next;
        next.normalAttackDistance_SN = normalAttackDistance_SN;
        next.SetOwner(owner!);
        _shapeShiftIndex++;
        SetNextThreshold();
        shapeShiftState = ShapeShiftState.processing;
        ShowUp();
    }

    public void ShapeShiftEnd() => shapeShiftState = ShapeShiftState.end;

    // A unit that is summoned into a running fight begins its entrance twice. The first time it has no side or place yet, so that action is chosen again.
    private bool FindEntrance()
    {
        if (_setAction is { isShowUp: true } waiting && waiting != owner!.currentAction)
            _showUpIndex = Math.Max(0, _showUpIndex - 1);
        return _showUpIndex < ca.showupSkillList.Count;
    }

    private void ResetPhases()
    {
        _shapeShiftController = null;
        _shapeShiftIndex = _showUpIndex = 0;
        shapeShiftState = ShapeShiftState.end;
        SetNextThreshold();
    }

    private void SetNextThreshold() => shapeShiftHpPercentSN = ca.shapeShiftList.Get(_shapeShiftIndex)?.hpPercentSN ?? 0;
}
