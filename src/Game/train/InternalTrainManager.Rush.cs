namespace Plume;

// The visual effects of a rush: a wider field of view, chromatic aberration and lens distortion, which build up and fade again step by step.
public partial class InternalTrainManager
{
    public TrainConfigCA? trainConfigCa;

    /// <summary>The effects are building up.</summary>
    public bool isSpeed;

    /// <summary>The effects are fading.</summary>
    public bool isReduce;

    public int _count;
    public float _changeTime;
    public float _viewTime = 60;

    /// <summary>Whether the selected view widens with the speed.</summary>
    public bool _isRushView;

    /// <summary>The field of view before the rush.</summary>
    public float _fieldViewBase;

    public double _chromatismIntensityBase, _lensIntensityBase, _viewFieldBase;
    public double _cIntensityValue, _lIntensityValue, _viewFielValue;
    public double _chromatismIntensity, _chromatismTime;
    public double _lensIntensity1, _chromatismTime1, _lensIntensity2, _chromatismTime2;
    public double _viewField1, _viewFieldTime1, _viewField2, _viewFieldTime2;

    /// <summary>Takes the effects' strengths and times from the train's record.</summary>
    public void SetDefalutValue()
    {
        var ca = trainConfigCa = TrainCA!;
        (_chromatismIntensity, _chromatismTime) = (ca.chromatismIntensity, ca.chromatismTime);
        _lensIntensity1 = ca.lensIntensity1;
        _chromatismTime1 = ca.chromatismTime1;
        _lensIntensity2 = ca.lensIntensity2;
        _chromatismTime2 = ca.chromatismTime2;
        _viewField1 = ca.viewField1;
        _viewFieldTime1 = ca.viewFieldTime1;
        _viewField2 = ca.viewField2;
        _viewFieldTime2 = ca.viewFieldTime2;
        _viewTime = GameSetting.Instance.currentVisualTrainFPSNum;
    }

    /// <summary>Builds the effects up by a step.</summary>
    public void SetPostProcessVolume()
    {
        if (!Alive(PostProcessVol) || !isSpeed)
            return;
        if (_count++ == 0)
            StoreBaseValues();
        _changeTime += (float)_chromatismIntensity / _viewTime;
        if (trainConfigCa!.isOpenChromatism)
        {
            PostProcessVol.isEnableLD = true;
            SetChromaticAberration(_cIntensityValue < _chromatismIntensity ? _cIntensityValue + _chromatismTime / _viewTime : _chromatismIntensity);
        }
        if (trainConfigCa.isOpenLens)
            SetLensDistortion(NextLensDistortion());
        if (trainConfigCa.isOpenViewField)
            SetFieldOfView(_isRushView ? NextFieldOfView() : _viewFieldBase);
        if (_changeTime >= _chromatismTime && _changeTime >= _chromatismTime1 + _chromatismTime2 && _cIntensityValue >= _chromatismIntensity
            && _lIntensityValue <= _lensIntensity2 && _viewFielValue >= _viewField2)
            (isSpeed, _count) = (false, 0);
    }

    /// <summary>Fades the effects by a step.</summary>
    public void ResertPostProcessVolume()
    {
        // A train may slow down before it has ever rushed.
        if (!Alive(PostProcessVol) || !isReduce || _viewFieldBase == 0)
            return;
        _changeTime += (float)_chromatismIntensity / _viewTime;
        if (trainConfigCa!.isOpenChromatism)
            SetChromaticAberration(_cIntensityValue > _chromatismIntensityBase ? _cIntensityValue - _chromatismTime / _viewTime : _chromatismIntensityBase);
        if (trainConfigCa.isOpenLens)
            SetLensDistortion(_changeTime <= _chromatismTime ? Math.Min(_lIntensityValue - _lensIntensity2 / _viewTime / _chromatismTime, 0) : 0);
        if (trainConfigCa.isOpenViewField)
            SetFieldOfView(_isRushView ? Towards(_viewFielValue, _viewField2, _viewFieldBase, _chromatismTime) : _viewFieldBase);
        if (_changeTime >= _chromatismTime && _cIntensityValue <= _chromatismIntensityBase && _lIntensityValue <= 0)
        {
            SetFieldOfView(_viewFieldBase);
            EndRushEffects();
        }
    }

    internal void StartRushEffects() => (isSpeed, isReduce, _count) = (true, false, 0);

    internal void FadeRushEffects() => (isSpeed, isReduce, _changeTime) = (false, true, 0);

    /// <summary>Ends the effects at once. The field of view stays, since a view of the map or a new scene has its own.</summary>
    internal void EndRushEffects()
    {
        (isSpeed, isReduce, _changeTime, _viewFielValue) = (false, false, 0, _viewFieldBase);
        if (!Alive(PostProcessVol))
            return;
        SetChromaticAberration(_chromatismIntensityBase);
        SetLensDistortion(0);
        PostProcessVol.isEnableLD = false;
    }

    private void StoreBaseValues()
    {
        _chromatismIntensityBase = trainConfigCa!.chromatismInit;
        _lensIntensityBase = PostProcessVol!.LensDistortion.intensity;
        // The ram may be used before the first rush.
        _viewFieldBase = _fieldViewBase > 0 ? _fieldViewBase : MainCamera?.FieldOfView ?? 0;
        PostProcessVol.isEnableLD |= trainConfigCa.isOpenLens;
        (_cIntensityValue, _lIntensityValue, _viewFielValue) = (_chromatismIntensityBase, _lensIntensityBase, _viewFieldBase);
    }

    private double NextLensDistortion() => _changeTime <= _chromatismTime1 ? Math.Min(_lIntensityValue + _lensIntensity1 / _viewTime / _chromatismTime1, _lensIntensity1)
        : _changeTime <= _chromatismTime1 + _chromatismTime2 ? Math.Max(_lIntensityValue - (_lensIntensity1 - _lensIntensity2) / _viewTime / _chromatismTime2, _lensIntensity2)
        : _lensIntensity2;

    private double NextFieldOfView() => _changeTime <= _viewFieldTime1 ? Towards(_viewFielValue, _viewFieldBase, _viewField1, _viewFieldTime1)
        : _changeTime <= _viewFieldTime1 + _viewFieldTime2 ? Towards(_viewFielValue, _viewField1, _viewField2, _viewFieldTime2)
        : _viewField2;

    /// <summary>Moves a value one step towards another, but never past it.</summary>
    private double Towards(double now, double from, double to, double seconds)
    {
        var next = now + (to - from) / _viewTime / seconds;
        return from < to ? Math.Min(next, to) : from > to ? Math.Max(next, to) : now;
    }

    private void SetChromaticAberration(double value) => PostProcessVol!.ChromaticAberration.intensity = (float)(_cIntensityValue = value);

    private void SetLensDistortion(double value) => PostProcessVol!.LensDistortion.intensity = (float)(_lIntensityValue = value);

    private void SetFieldOfView(double value)
    {
        _viewFielValue = value;
        if (Alive(MainCamera))
            MainCamera.FieldOfView = (float)value;
    }
}
