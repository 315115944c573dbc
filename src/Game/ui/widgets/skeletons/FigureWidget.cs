namespace Plume;

/// <summary>What all widgets with a figure can do: light it up and slide it in.</summary>
public abstract class FigureWidget : UIBase
{
    private const float FadeStep = 0.02f;
    private const float FadeEnd = 0.9f;

    /// <summary>Seconds for one unit of the way.</summary>
    private const float MoveSpeed = 0.0002f;

    private bool _bStartFadeIn;
    private bool _bFinishTween = true;
    private Color _endColor;

    /// <summary>Whether neither a fade nor a move is under way.</summary>
    public bool GetTweenStatus() => _bFinishTween;

    /// <summary>Lights the figure up at the next step.</summary>
    public void SetColorFadeIn()
    {
        Init();
        Fill(Color.White.WithAlpha(0));
        StartFade(Color.White);
    }

    /// <summary>Lights the figure up at once, and then anew from the dark.</summary>
    public void SetColorFadeOut()
    {
        Init();
        ShowFade(Color.White);
        StartFade(Color.White.WithAlpha(0));
    }

    /// <summary>Slides the widget across from one place to another.</summary>
    public void SetMove(float startX, float endX)
    {
        Init();
        if (Rect is not { } rect)
            return;
        _bFinishTween = false;
        SetAnchoredPositionX(startX);
        Tweens.Value(startX, endX, MathF.Abs(startX - endX) * MoveSpeed, x => rect.AnchoredPosition = rect.AnchoredPosition with { x = x }, rect)
            .SetEase(Ease.InFlash).OnComplete(() => _bFinishTween = true);
    }

    /// <summary>Lays a colour over the figure, as much as its alpha says.</summary>
    protected abstract void Fill(Color color);

    /// <summary>Shows a step of the fade.</summary>
    protected abstract void ShowFade(Color color);

    protected void StepFade()
    {
        if (!_bStartFadeIn)
            return;
        _endColor.a += FadeStep;
        if (_endColor.a >= FadeEnd)
        {
            _endColor.a = 1;
            _bStartFadeIn = false;
            _bFinishTween = true;
        }
        ShowFade(_endColor);
    }

    private void StartFade(Color color)
    {
        _endColor = color;
        _bStartFadeIn = true;
        _bFinishTween = false;
    }
}
