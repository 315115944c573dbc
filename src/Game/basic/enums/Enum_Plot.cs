/// <summary>Enumerations of story plots.</summary>
public static class Enum_Plot
{
    /// <summary>
    /// Null is 2, so an unset field reads as Fadein. Enum_Sound spells FadeIn with a capital I,
    /// which counts in text.
    /// </summary>
    public enum Enum_ImgEffect
    {
        Fadein, FadeOut, Null,
    }

    public enum Enum_ImgState
    {
        Darken, Brighten, ShakeLeftRight, ShakeUpDown,
    }

    public enum Enum_Sound
    {
        Direct, FadeOut, FadeIn,
    }

    public enum TextType
    {
        GeneralText, ManText, WomanText,
    }
}
