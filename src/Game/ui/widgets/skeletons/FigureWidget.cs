namespace Plume;

/// <summary>The base of widgets with a figure that fades and slides.</summary>
public abstract class FigureWidget : UIBase
{
    private const float FadeStep = 0.02f;
    private const float FadeEnd = 0.9f;

    /// <summary>Seconds per unit of distance.</summary>
    private const float MoveSpeed = 0.0002f;

    protected string _currentResPath = "";

    private bool _isFading;
    private bool _isFinished = true;
    private Color _endColor;

    /// <summary>Whether no fade or movement is running.</summary>
    public bool GetTweenStatus() => _isFinished;

    /// <summary>Whether another widget of the panel shows the same figure. The panel holds it only once for all of them.</summary>
    protected bool IsShownElsewhere => root?.Owner.GetAllBelow<FigureWidget>(includeInactive: true)
        .Any(other => other != this && other._currentResPath.Equals(_currentResPath, StringComparison.OrdinalIgnoreCase)) == true;

    /// <summary>Sets the fade colour to opaque white at the next step.</summary>
    public void SetColorFadeIn()
    {
        Init();
        Fill(Color.White.WithAlpha(0));
        StartFade(Color.White);
    }

    /// <summary>Sets the fade colour to opaque white, then fades it in again from transparent.</summary>
    public void SetColorFadeOut()
    {
        Init();
        ShowFade(Color.White);
        StartFade(Color.White.WithAlpha(0));
    }

    /// <summary>Moves the widget horizontally from one position to another.</summary>
    public void SetMove(float startX, float endX)
    {
        Init();
        if (Rect is not { } rect)
            return;
        _isFinished = false;
        SetAnchoredPositionX(startX);
        Tweens.Value(startX, endX, MathF.Abs(startX - endX) * MoveSpeed, x => rect.AnchoredPosition = rect.AnchoredPosition with { x = x }, rect)
            .SetEase(Ease.InFlash).OnComplete(() => _isFinished = true);
    }

    /// <summary>Blends the figure with a colour, whose alpha says how much.</summary>
    protected abstract void Fill(Color color);

    /// <summary>Applies a step of the fade.</summary>
    protected abstract void ShowFade(Color color);

    protected void StepFade()
    {
        if (!_isFading)
            return;
        _endColor.a += FadeStep;
        if (_endColor.a >= FadeEnd)
        {
            _endColor.a = 1;
            _isFading = false;
            _isFinished = true;
        }
        ShowFade(_endColor);
    }

    private void StartFade(Color color)
    {
        _endColor = color;
        _isFading = true;
        _isFinished = false;
    }
}
