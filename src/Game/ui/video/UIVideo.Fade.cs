namespace Plume;

// Fades the image in each step, also while the game is paused.
public partial class UIVideo
{
    private Color _rawImgColor;
    private bool _startFade;
    private float _finalAlpha;
    private float _alphaPerFrame;
    private int _curFrame;
    private Action? _fadeFinishCallback;

    /// <param name="startAlpha">−1 starts at the present alpha.</param>
    public void DoFade(int durationFrame, float finalAlpha, float startAlpha = -1, Action? callback = null)
    {
        Init();
        _startFade = durationFrame >= 1;
        _curFrame = Math.Max(0, durationFrame);
        var start = !_startFade ? finalAlpha : startAlpha == -1 ? _rawImage?.Color.a ?? 1 : startAlpha;
        _alphaPerFrame = _startFade ? (start - finalAlpha) / durationFrame : 0;
        (_finalAlpha, _fadeFinishCallback) = (finalAlpha, callback);
        ShowAlpha(start);
        if (_startFade)
            OEF.Instance.AddCantPauseLink(this, UpdatePrivate);
        else
            callback?.Invoke();
    }

    private void UpdatePrivate()
    {
        _startFade = --_curFrame >= 1;
        ShowAlpha(_startFade ? _rawImgColor.a - _alphaPerFrame : _finalAlpha);
        if (_startFade)
            return;
        OEF.Instance.Remove(this);
        _fadeFinishCallback?.Invoke();
    }

    private void ShowAlpha(float alpha)
    {
        _rawImgColor.a = alpha;
        if (Alive(_rawImage))
            _rawImage.Color = _rawImgColor;
    }
}
