/// <summary>The IDs of the uniforms that image effects share.</summary>
public static class LocalShaderIDs
{
    public static readonly int Vignette_Settings = ShaderNames.IdOf("_Vignette_Settings");
    public static readonly int ScreenParams = ShaderNames.IdOf("_ScreenParams");
    public static readonly int Lut2D = ShaderNames.IdOf("_Lut2D");
    public static readonly int Lut2D_Params = ShaderNames.IdOf("_Lut2D_Params");
    public static readonly int UserLut2D_Params = ShaderNames.IdOf("_UserLut2D_Params");
    public static readonly int PostExposure = ShaderNames.IdOf("_PostExposure");
    public static readonly int ColorBalance = ShaderNames.IdOf("_ColorBalance");
    public static readonly int ColorFilter = ShaderNames.IdOf("_ColorFilter");
    public static readonly int HueSatCon = ShaderNames.IdOf("_HueSatCon");
    public static readonly int Brightness = ShaderNames.IdOf("_Brightness");
    public static readonly int ChannelMixerRed = ShaderNames.IdOf("_ChannelMixerRed");
    public static readonly int ChannelMixerGreen = ShaderNames.IdOf("_ChannelMixerGreen");
    public static readonly int ChannelMixerBlue = ShaderNames.IdOf("_ChannelMixerBlue");
    public static readonly int Lift = ShaderNames.IdOf("_Lift");
    public static readonly int InvGamma = ShaderNames.IdOf("_InvGamma");
    public static readonly int Gain = ShaderNames.IdOf("_Gain");
    public static readonly int Curves = ShaderNames.IdOf("_Curves");
    public static readonly int CustomToneCurve = ShaderNames.IdOf("_CustomToneCurve");
    public static readonly int ToeSegmentA = ShaderNames.IdOf("_ToeSegmentA");
    public static readonly int ToeSegmentB = ShaderNames.IdOf("_ToeSegmentB");
    public static readonly int MidSegmentA = ShaderNames.IdOf("_MidSegmentA");
    public static readonly int MidSegmentB = ShaderNames.IdOf("_MidSegmentB");
    public static readonly int ShoSegmentA = ShaderNames.IdOf("_ShoSegmentA");
    public static readonly int ShoSegmentB = ShaderNames.IdOf("_ShoSegmentB");
    public static readonly int AutoExposureTex = ShaderNames.IdOf("_AutoExposureTex");
    public static readonly int HistogramBuffer = ShaderNames.IdOf("_HistogramBuffer");
    public static readonly int Params = ShaderNames.IdOf("_Params");
    public static readonly int ScaleOffsetRes = ShaderNames.IdOf("_ScaleOffsetRes");
    public static readonly int BloomTex = ShaderNames.IdOf("_BloomTex");
    public static readonly int SampleScale = ShaderNames.IdOf("_SampleScale");
    public static readonly int Threshold = ShaderNames.IdOf("_Threshold");
    public static readonly int ColorIntensity = ShaderNames.IdOf("_ColorIntensity");
    public static readonly int Bloom_DirtTex = ShaderNames.IdOf("_Bloom_DirtTex");
    public static readonly int Bloom_Settings = ShaderNames.IdOf("_Bloom_Settings");
    public static readonly int Bloom_Color = ShaderNames.IdOf("_Bloom_Color");
    public static readonly int Bloom_DirtTileOffset = ShaderNames.IdOf("_Bloom_DirtTileOffset");
    public static readonly int ChromaticAberration_Amount = ShaderNames.IdOf("_ChromaticAberration_Amount");
    public static readonly int ChromaticAberration_SpectralLut = ShaderNames.IdOf("_ChromaticAberration_SpectralLut");
    public static readonly int Distortion_CenterScale = ShaderNames.IdOf("_Distortion_CenterScale");
    public static readonly int Distortion_Amount = ShaderNames.IdOf("_Distortion_Amount");
    public static readonly int RenderViewportScaleFactor = ShaderNames.IdOf("_RenderViewportScaleFactor");
}
