public partial class SkelEffect
{
    private FrameTween _alpha;
    private FrameTween _scaleX;
    private FrameTween _scaleY;
    private FrameDrift _positionX;
    private FrameDrift _positionY;
    private FrameDrift _rotation;
    private bool _isTweenPosition;
    private bool _isTweenRotation;

    /// <summary>Fades the skeleton between two of its frames.</summary>
    public void SetAlphaTween(int startFrame, int endFrame, float startAlpha, float endAlpha)
    {
        _alpha = FrameTween.Between(startFrame, endFrame, startAlpha, endAlpha, _frameScale);
        if (_alpha.BeginsAtOnce)
            SetAlpha(startAlpha);
    }

    /// <summary>Scales the skeleton between two of its frames, in addition to its own scale.</summary>
    public void SetScaleTween(int startFrame, int endFrame, float startScaleX, float endScaleX, float startScaleY, float endScaleY)
    {
        _scaleX = FrameTween.Between(startFrame, endFrame, startScaleX, endScaleX, _frameScale);
        _scaleY = FrameTween.Between(startFrame, endFrame, startScaleY, endScaleY, _frameScale);
        if (_scaleX.BeginsAtOnce)
            HandleScaleTween();
    }

    /// <summary>Moves the skeleton between two of its frames, at a speed per frame with a random part.</summary>
    public void SetPositionTween(int startFrame, int endFrame, float startSpeedX, float randomSpeedX, float startSpeedY, float randomSpeedY)
    {
        _isTweenPosition = true;
        _positionX = FrameDrift.Between(startFrame, endFrame, EffectVariation.Draw(startSpeedX, randomSpeedX), _frameScale);
        _positionY = FrameDrift.Between(startFrame, endFrame, EffectVariation.Draw(startSpeedY, randomSpeedY), _frameScale);
    }

    /// <summary>Rotates the skeleton between two of its frames, by degrees per frame with a random part.</summary>
    public void SetRotationTween(int startFrame, int endFrame, float startRotation, float randomRotation)
    {
        _isTweenRotation = true;
        _rotation = FrameDrift.Between(startFrame, endFrame, EffectVariation.Draw(startRotation, randomRotation), _frameScale);
    }

    public void HandleScaleTween() =>
        _view.LocalScale = new(_currentScale.x * MathF.Max(0, _scaleX.Current), _currentScale.y * MathF.Max(0, _scaleY.Current), _view.LocalScale.z);

    private void ForgetTweens()
    {
        _alpha = _scaleX = _scaleY = default;
        _isTweenPosition = _isTweenRotation = false;
    }

    private void StretchTweens()
    {
        _alpha.Stretch(_frameScale);
        _scaleX.Stretch(_frameScale);
        _scaleY.Stretch(_frameScale);
        _positionX.Stretch(_frameScale);
        _positionY.Stretch(_frameScale);
        _rotation.Stretch(_frameScale);
    }

    private void StepTweens()
    {
        if (_alpha.IsOn)
        {
            _alpha.Step(_currentFrame);
            SetAlpha(_alpha.Current);
        }
        if (_scaleX.IsOn)
        {
            _scaleX.Step(_currentFrame);
            _scaleY.Step(_currentFrame);
            HandleScaleTween();
        }
        if (_isTweenPosition)
        {
            _positionX.Step(_currentFrame);
            _positionY.Step(_currentFrame);
            if (_positionX.Current != 0 || _positionY.Current != 0)
                Place(_currentLocal.x + _positionX.Current * direction, _currentLocal.y + _positionY.Current, _currentLocal.z);
        }
        if (!_isTweenRotation)
            return;
        _rotation.Step(_currentFrame);
        if (_rotation.Current != 0)
            Turn(_currentLocalRotation + _rotation.Current);
    }

    private void SetAlpha(float alpha) => _render.Color = _render.Color.WithAlpha(Math.Clamp(alpha, 0, 1));
}
