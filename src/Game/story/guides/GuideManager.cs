/// <summary>
/// Runs the lessons outside of battles. Their list is divided into batches, and the next batch starts only after the server has confirmed the
/// last one.
/// </summary>
public partial class GuideManager : ManagerBase
{
    private static GuideFactory? GuideRecords => Partner.FactoryOrNone<GuideFactory>();
    private static DataManager? Data => Partner.ManagerOrNone<DataManager>();
    private static UIManager? UI => Partner.ManagerOrNone<UIManager>();

    private int _clientGuideNO = -1;
    private int _currentGuideIndex;
    private Guide? _currentGuide;
    private bool _isLastGuideInterrupt;
    private bool _isInit;

    private List<GuideConfigFVO> Guides => Data?.guideConfig?.ca.guideList ?? [];

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public override void Clear()
    {
        ClearGuide();
        base.Clear();
    }

    /// <summary>Resets the player's progress until the server reports it again.</summary>
    public void ClearGuide()
    {
        _guidePanelList.Clear();
        (_clientGuideNO, _currentGuideIndex) = (-1, 0);
        (_isLastGuideInterrupt, _isInit, isForbidBtnClick) = (false, false, false);
        _currentGuide?.Recycle();
        _currentGuide = null;
        ClearClientGuide();
        RemoveTriggerPanelEvent();
    }

    /// <summary>Receives the number of the last lesson that the server has stored.</summary>
    public void SetGuideNO(int number)
    {
        if (GuideRecords is null || Data?.guideConfig?.ca.skipGuide != false)
            return;
        if (_isInit && (_currentGuide is not null || _clientGuideNO > number))
        {
            if (_clientGuideNO == number && Guides.Skip(_currentGuideIndex).FirstOrDefault(entry => !Record(entry).isRunInterrupt && entry.guideNO > number) is { } next)
                _clientGuideNO = next.guideNO;
            return;
        }
        while (_currentGuideIndex < Guides.Count && (Guides[_currentGuideIndex].guideNO <= number || _isInit && Record(Guides[_currentGuideIndex]).isRunInterrupt))
            _currentGuideIndex++;
        if (_currentGuideIndex >= Guides.Count)
            return;
        Take(Guides[_currentGuideIndex]);
        _clientGuideNO = _currentGuide!.recordGuideNo;
        if (_isInit)
            BeginInMainScene();
        _isInit = true;
    }

    /// <summary>Selects the next lesson in the batches that the player has reached.</summary>
    public void ExcuteNextGuide()
    {
        var assigned = _currentGuide?.ca.assignGuideId.id ?? -1;
        _currentGuide?.Recycle();
        _currentGuide = null;
        for (var index = _currentGuideIndex + 1; IsReached(index); index++)
        {
            _currentGuideIndex = index;
            if (assigned < 1 && IsSkipped(Record(Guides[index])))
                continue;
            if (assigned > 0)
                for (var other = index; IsReached(other); other++)
                    if (Guides[other].guideId.id == assigned)
                    {
                        _currentGuideIndex = other;
                        break;
                    }
            Take(Guides[_currentGuideIndex]);
            BeginInMainScene();
            return;
        }
    }

    /// <summary>Starts the lesson that waits for the main screen. If it returns true, the screen's first panel stays closed.</summary>
    public bool ExcuteGuideInMainScene() => BeginInMainScene();

    /// <summary>The number of the lesson that is the given number of steps ahead, or 0.</summary>
    public int GetNextStepGuideNo(int step) => step < 1 ? 0
        : Guides.Skip(_currentGuideIndex).Where(entry => entry.guideNO > _clientGuideNO).Take(step).LastOrDefault()?.guideNO ?? 0;

    public int GetCurrentClientGuideNO() => _currentGuide?.recordGuideNo ?? _clientGuideNO;

    public bool GetCurrentGuideIsRunInterrupt() => _currentGuide is { ca.isRunInterrupt: true };

    public void ProtocolCallback(string protocol) => _currentGuide?.ProtocolCallback(protocol);

    public void CompleteQuestCallBack(int[] questIds) => _currentGuide?.CompleteQuest(questIds);

    public void TriggerMeetEvent(int eventId) => _currentGuide?.TriggerOnMeetEvent(eventId);

    /// <summary>Called when the expected button was clicked.</summary>
    public void PanelBtnClick()
    {
        _currentGuide?.Update();
        // The last step itself may have started the next lesson.
        if (_currentGuide is not { isFinish: true })
            return;
        ExcuteNextGuide();
        // The lesson of a panel that has opened meanwhile was waiting.
        TriggerForOpenPanel();
    }

    private static GuideCA Record(GuideConfigFVO entry) => entry.guideId.GetCA<GuideCA>() ?? throw new KeyNotFoundException($"There is no guide {entry.guideId.id}.");

    private bool IsReached(int index) => index < Guides.Count && Guides[index].guideNO <= _clientGuideNO;

    private bool IsSkipped(GuideCA guide)
    {
        if (!_isInit)
            return false;
        if (guide.isInterruptedSkip && _isLastGuideInterrupt)
        {
            _isLastGuideInterrupt = false;
            return true;
        }
        return guide.isRunInterrupt && !_isLastGuideInterrupt;
    }

    private void Take(GuideConfigFVO entry)
    {
        _currentGuide = (Guide)GuideRecords!.Produce(entry.guideId.id)!;
        _isLastGuideInterrupt = _currentGuide.ca.isRunInterrupt;
        _currentGuide.SendGuideNO(entry.guideNO);
    }

    private bool BeginInMainScene()
    {
        if (_currentGuide is not { IsActiveInMainScene: true } guide || !guide.ExcuteTest())
            return false;
        guide.ExcuteOrder();
        return true;
    }

    private void Update()
    {
        PanelBtnClick();
        if (_currentGuide is not { isRunning: true })
            _clientOnlyGuide?.Update();
        if (_clientOnlyGuide is { isFinish: true } || _currentGuide is { isRunning: true })
            ClearClientGuide();
    }
}
