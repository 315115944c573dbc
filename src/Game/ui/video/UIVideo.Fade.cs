namespace Plume;

// Fades the image in each step, also while the game is paused.
public partial class UIVideo
{
    private Color _imageColor;
    private bool _isFading;
    private float _finalAlpha;
    private float _alphaPerStep;
    private int _stepsLeft;
    private Action? _fadeFinishCallback;

    /// <param name="startAlpha">−1 starts at the present alpha.</param>
    public void DoFade(int durationFrame, float finalAlpha, float startAlpha = -1, Action? callback = null)
    {
        Init();
        callback = Guarded(callback);
        _isFading = durationFrame >= 1;
        _stepsLeft = Math.Max(0, durationFrame);
        var start = !_isFading ? finalAlpha : startAlpha == -1 ? _rawImage?.Color.a ?? 1 : startAlpha;
        _alphaPerStep = _isFading ? (start - finalAlpha) / durationFrame : 0;
        (_finalAlpha, _fadeFinishCallback) = (finalAlpha, callback);
        ShowAlpha(start);
        if (_isFading)
            OEF.Instance.AddCantPauseLink(this, UpdatePrivate);
        else
        {
            OEF.Instance.Remove(this);
            callback?.Invoke();
        }
    }

    private void UpdatePrivate()
    {
        _isFading = --_stepsLeft >= 1;
        ShowAlpha(_isFading ? _imageColor.a - _alphaPerStep : _finalAlpha);
        if (_isFading)
            return;
        OEF.Instance.Remove(this);
        _fadeFinishCallback?.Invoke();
    }

    private void ShowAlpha(float alpha)
    {
        _imageColor.a = alpha;
        if (Alive(_rawImage))
            _rawImage.Color = _imageColor;
    }
}
