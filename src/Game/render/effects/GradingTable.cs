namespace KxEffect;

/// <summary>The lookup table (LUT) for colour grading. It is baked anew only when a setting has changed.</summary>
internal sealed class GradingTable
{
    private const int TableSize = 32;
    private const int CurveLength = 128;

    private readonly Material _baker = new("Hidden/Kx/Lut2DBaker");
    private Texture? _table;
    private Texture? _curves;
    private int _baked = -1;

    /// <summary>Passes the table to the final pass.</summary>
    public void Apply(GradingSettings settings, ShaderValues final)
    {
        SetValues(settings);
        if (!Alive(_table))
            (_table, _baked) = (Graphics.GetTemporary(TableSize * TableSize, TableSize), -1);
        if (_baked != _baker.Values.Version)
            Graphics.Blit(_curves!, _table, _baker, 0);
        _baked = _baker.Values.Version;
        final.Set(LocalShaderIDs.Lut2D, _table);
        final.Set(LocalShaderIDs.Lut2D_Params, new Vector4(1f / _table.Width, 1f / _table.Height, _table.Height - 1, 0));
    }

    /// <summary>Samples the curves into a texture.</summary>
    public void CatchSpline(GradingSettings settings)
    {
        _curves?.Unload();
        _curves = new(CurveLength, 2, PixelsOf(settings), "Internal Curves Texture");
        _baker.Values.Set(LocalShaderIDs.Curves, _curves);
    }

    public void Release()
    {
        Graphics.Release(_table);
        _curves?.Unload();
        (_table, _curves) = (null, null);
    }

    /// <summary>Two rows of samples: first the curves over hue, saturation and luminance, then red, green, blue and master.</summary>
    internal static byte[] PixelsOf(GradingSettings settings)
    {
        var rows = new[]
        {
            settings.hueVsHueCurve, settings.hueVsSatCurve, settings.satVsSatCurve, settings.lumVsSatCurve,
            settings.redCurve, settings.greenCurve, settings.blueCurve, settings.masterCurve,
        };
        var pixels = new byte[CurveLength * 2 * 4];
        for (var i = 0; i < CurveLength; i++)
            for (var curve = 0; curve < rows.Length; curve++)
                pixels[(curve / 4 * CurveLength + i) * 4 + curve % 4] = (byte)MathF.Round(Math.Clamp(rows[curve]?.At(i / (CurveLength - 1f)) ?? 0.5f, 0, 1) * 255);
        return pixels;
    }

    private void SetValues(GradingSettings settings)
    {
        if (!Alive(_curves))
            CatchSpline(settings);
        var values = _baker.Values;
        values.Set(LocalShaderIDs.ColorBalance, new Vector4(settings.temperature / 100, settings.tint / 100, 0, 0));
        values.Set(LocalShaderIDs.ColorFilter, settings.colorFilter);
        values.Set(LocalShaderIDs.HueSatCon, new Vector4(settings.hueShift / 360, settings.saturation / 100 + 1, settings.contrast / 100 + 1, 0));
        values.Set(LocalShaderIDs.ChannelMixerRed, settings.mixerRed);
        values.Set(LocalShaderIDs.ChannelMixerGreen, settings.mixerGreen);
        values.Set(LocalShaderIDs.ChannelMixerBlue, settings.mixerBlue);
        values.Set(LocalShaderIDs.Lift, settings.lift);
        values.Set(LocalShaderIDs.InvGamma, settings.gamma);
        values.Set(LocalShaderIDs.Gain, settings.gain);
        values.Set(LocalShaderIDs.Brightness, (settings.brightness + 100) / 100);
    }
}
