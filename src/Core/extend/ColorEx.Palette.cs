using Engine;

namespace QV.Core.Extend;

public static partial class ColorEx
{
    public static readonly Color Transparent = Color.Clear;
    public static readonly Color WhiteSmoke = Opaque(0xF5F5F5);
    public static readonly Color Beige = Opaque(0xF5F5DC);
    public static readonly Color SlateAsh = Opaque(0x6E7B8B);
    public static readonly Color Pink = Opaque(0xFFC0CB);
    public static readonly Color LightPink0 = Opaque(0xFFAEB9);
    public static readonly Color LightPink1 = Opaque(0xEEA2AD);
    public static readonly Color LightPink2 = Opaque(0xCD8C95);
    public static readonly Color LightPink3 = Opaque(0x8B5F65);
    public static readonly Color HotPink0 = Opaque(0xFF6EB4);
    public static readonly Color HotPink1 = Opaque(0xEE6AA7);
    public static readonly Color HotPink2 = Opaque(0xCD6090);
    public static readonly Color HotPink3 = Opaque(0x8B3A62);
    public static readonly Color DeepPink0 = Opaque(0xFF1493);
    public static readonly Color DeepPink1 = Opaque(0xEE1289);
    public static readonly Color DeepPink2 = Opaque(0xCD1076);
    public static readonly Color DeepPink3 = Opaque(0x8B0A50);
    public static readonly Color Yellow0 = Opaque(0xFFFF00);
    public static readonly Color Yellow1 = Opaque(0xEEEE00);
    public static readonly Color Yellow2 = Opaque(0xCDCD00);
    public static readonly Color Yellow3 = Opaque(0x8B8B00);
    public static readonly Color Golden0 = Opaque(0xFFD700);
    public static readonly Color Golden1 = Opaque(0xEEC900);
    public static readonly Color Golden2 = Opaque(0xCDAD00);
    public static readonly Color Golden3 = Opaque(0x8B7500);
    public static readonly Color Goldenrod0 = Opaque(0xFFC125);
    public static readonly Color Goldenrod1 = Opaque(0xEEB422);
    public static readonly Color Goldenrod2 = Opaque(0xCD9B1D);
    public static readonly Color Goldenrod3 = Opaque(0x8B6914);
    public static readonly Color DarkGoldenrod0 = Opaque(0xFFB90F);
    public static readonly Color DarkGoldenrod1 = Opaque(0xEEAD0E);
    public static readonly Color DarkGoldenrod2 = Opaque(0xCD950C);
    public static readonly Color DarkGoldenrod3 = Opaque(0x8B6508);
    public static readonly Color Crimson = Opaque(0xDC143C);
    public static readonly Color Orange = Opaque(0xFFA500);
    public static readonly Color WitheredYellow = Opaque(0xD2B48C);
    public static readonly Color CanaryYellow = Opaque(0xFFEF00);
    public static readonly Color Moccasin = Opaque(0xFFE4B5);
    public static readonly Color IndianRed0 = Opaque(0xFF6A6A);
    public static readonly Color IndianRed1 = Opaque(0xEE6363);
    public static readonly Color IndianRed2 = Opaque(0xCD5555);
    public static readonly Color IndianRed3 = Opaque(0x8B3A3A);
    public static readonly Color Sienna0 = Opaque(0xFF8247);
    public static readonly Color Sienna1 = Opaque(0xEE7942);
    public static readonly Color Sienna2 = Opaque(0xCD6839);
    public static readonly Color Sienna3 = Opaque(0x8B4726);
    public static readonly Color DarkOrange = Opaque(0xFF8C00);
    public static readonly Color OrangeRed = Opaque(0xFF4500);
    public static readonly Color Lycopene = Opaque(0xD9381E);
    public static readonly Color Brown0 = Opaque(0xFF4040);
    public static readonly Color Brown1 = Opaque(0xEE3B3B);
    public static readonly Color Brown2 = Opaque(0xCD3333);
    public static readonly Color Brown3 = Opaque(0x8B2323);
    public static readonly Color FireBrick0 = Opaque(0xB22222);
    public static readonly Color FireBrick1 = Opaque(0xFF3030);
    public static readonly Color FireBrick2 = Opaque(0xEE2C2C);
    public static readonly Color FireBrick3 = Opaque(0xCD2626);
    public static readonly Color FireBrick4 = Opaque(0x8B1A1A);
    public static readonly Color Maroon0 = Opaque(0xFF34B3);
    public static readonly Color Maroon1 = Opaque(0xEE30A7);
    public static readonly Color Maroon2 = Opaque(0xCD2990);
    public static readonly Color Maroon3 = Opaque(0x8B1C62);
    public static readonly Color Salmon = Opaque(0xFA8072);
    public static readonly Color CoralHertz = Opaque(0xFF7256);
    public static readonly Color LightCoral = Opaque(0xF08080);
    public static readonly Color Coral = Opaque(0xFF4500);
    public static readonly Color Plum = Opaque(0xDDA0DD);
    public static readonly Color Violet = Opaque(0xEE82EE);
    public static readonly Color DarkViolet = Opaque(0x9400D3);
    public static readonly Color BlueViolet = Opaque(0x8A2BE2);
    public static readonly Color VioletRed0 = Opaque(0xFF3E96);
    public static readonly Color VioletRed1 = Opaque(0xEE3A8C);
    public static readonly Color VioletRed2 = Opaque(0xCD3278);
    public static readonly Color VioletRed3 = Opaque(0x8B2252);
    public static readonly Color Magenta0 = Opaque(0xFF00FF);
    public static readonly Color Magenta1 = Opaque(0xEE00EE);
    public static readonly Color Magenta2 = Opaque(0xCD00CD);
    public static readonly Color Magenta3 = Opaque(0x8B008B);
    public static readonly Color Orchid0 = Opaque(0xFF83FA);
    public static readonly Color Orchid1 = Opaque(0xEE7AE9);
    public static readonly Color Orchid2 = Opaque(0xCD69C9);
    public static readonly Color Orchid3 = Opaque(0x8B4789);
    public static readonly Color MediumOrchid0 = Opaque(0xE066FF);
    public static readonly Color MediumOrchid1 = Opaque(0xD15FEE);
    public static readonly Color MediumOrchid2 = Opaque(0xB452CD);
    public static readonly Color MediumOrchid3 = Opaque(0x7A378B);
    public static readonly Color DarkOrchid0 = Opaque(0xBF3EFF);
    public static readonly Color DarkOrchid1 = Opaque(0xB23AEE);
    public static readonly Color DarkOrchid2 = Opaque(0x9A32CD);
    public static readonly Color DarkOrchid3 = Opaque(0x68228B);
    public static readonly Color Purple0 = Opaque(0x9B30FF);
    public static readonly Color Purple1 = Opaque(0x912CEE);
    public static readonly Color Purple2 = Opaque(0x7D26CD);
    public static readonly Color Purple3 = Opaque(0x551A8B);
    public static readonly Color MediumPurple0 = Opaque(0xAB82FF);
    public static readonly Color MediumPurple1 = Opaque(0x9F79EE);
    public static readonly Color MediumPurple2 = Opaque(0x8968CD);
    public static readonly Color MediumPurple3 = Opaque(0x5D478B);
    public static readonly Color LightGreyBlue = Opaque(0xB0C4DE);
    public static readonly Color ReddishBlue = Opaque(0x6A5ACD);
    public static readonly Color SlateBlue0 = Opaque(0x836FFF);
    public static readonly Color SlateBlue1 = Opaque(0x7A67EE);
    public static readonly Color SlateBlue2 = Opaque(0x6959CD);
    public static readonly Color SlateBlue3 = Opaque(0x473C8B);
    public static readonly Color RoyalBlue0 = Opaque(0x4876FF);
    public static readonly Color RoyalBlue1 = Opaque(0x436EEE);
    public static readonly Color RoyalBlue2 = Opaque(0x3A5FCD);
    public static readonly Color RoyalBlue3 = Opaque(0x27408B);
    public static readonly Color CornflowerBlue = Opaque(0x6495ED);
    public static readonly Color DodgerBlue0 = Opaque(0x1E90FF);
    public static readonly Color DodgerBlue1 = Opaque(0x1C86EE);
    public static readonly Color DodgerBlue2 = Opaque(0x1874CD);
    public static readonly Color DodgerBlue3 = Opaque(0x104E8B);
    public static readonly Color SkyBlue0 = Opaque(0x87CEFF);
    public static readonly Color SkyBlue1 = Opaque(0x7EC0EE);
    public static readonly Color SkyBlue2 = Opaque(0x6CA6CD);
    public static readonly Color SkyBlue3 = Opaque(0x4A708B);
    public static readonly Color LightSkyBlue0 = Opaque(0xB0E2FF);
    public static readonly Color LightSkyBlue1 = Opaque(0xA4D3EE);
    public static readonly Color LightSkyBlue2 = Opaque(0x8DB6CD);
    public static readonly Color LightSkyBlue3 = Opaque(0x607B8B);
    public static readonly Color DeepSkyBlue0 = Opaque(0x00BFFF);
    public static readonly Color DeepSkyBlue1 = Opaque(0x00B2EE);
    public static readonly Color DeepSkyBlue2 = Opaque(0x009ACD);
    public static readonly Color DeepSkyBlue3 = Opaque(0x00688B);
    public static readonly Color DarkCyan = Opaque(0x008B8B);
    public static readonly Color Teal = Opaque(0x008080);
    public static readonly Color Berlin = Opaque(0x23395D);
    public static readonly Color TurkishJade = Opaque(0x008080);
    public static readonly Color LightSeaGreen = Opaque(0x20B2AA);
    public static readonly Color DarkTurquoise = Opaque(0x00CED1);
    public static readonly Color PaleTurquoise0 = Opaque(0xBBFFFF);
    public static readonly Color PaleTurquoise1 = Opaque(0xAEEEEE);
    public static readonly Color PaleTurquoise2 = Opaque(0x96CDCD);
    public static readonly Color PaleTurquoise3 = Opaque(0x668B8B);
    public static readonly Color Turquoise0 = Opaque(0x00F5FF);
    public static readonly Color Turquoise1 = Opaque(0x00E5EE);
    public static readonly Color Turquoise2 = Opaque(0x00C5CD);
    public static readonly Color Turquoise3 = Opaque(0x00868B);
    public static readonly Color Chartreuse0 = Opaque(0x7FFF00);
    public static readonly Color Chartreuse1 = Opaque(0x76EE00);
    public static readonly Color Chartreuse2 = Opaque(0x66CD00);
    public static readonly Color Chartreuse3 = Opaque(0x458B00);
    public static readonly Color OliveDrab0 = Opaque(0xC0FF3E);
    public static readonly Color OliveDrab1 = Opaque(0xB3EE3A);
    public static readonly Color OliveDrab2 = Opaque(0x9ACD32);
    public static readonly Color OliveDrab3 = Opaque(0x698B22);
    public static readonly Color PaleGreen = Opaque(0x98FB98);
    public static readonly Color LawnGreen = Opaque(0x7CFC00);
    public static readonly Color LimeGreen = Opaque(0x32CD32);
    public static readonly Color Honeydew = Opaque(0xF0FFF0);
    public static readonly Color SpringGreen0 = Opaque(0x00FF7F);
    public static readonly Color SpringGreen1 = Opaque(0x00EE76);
    public static readonly Color SpringGreen2 = Opaque(0x00CD66);
    public static readonly Color SpringGreen3 = Opaque(0x008B45);
    public static readonly Color SpringGreenMedium = Opaque(0x00FF9A);
    public static readonly Color Aquamarine = Opaque(0x7FFFD4);
    public static readonly Color AquamarineMedium = Opaque(0x00FF9A);
    public static readonly Color EmeraldGreen = Opaque(0x7FFFD4);
    public static readonly Color ForestGreen = Opaque(0x228B22);
    public static readonly Color VividGreen = Opaque(0x00FF7F);

    /// <summary>The palette of <see cref="GetAvailableColor"/>.</summary>
    public static readonly Color[] Colors =
    [
        WhiteSmoke, Beige, SlateAsh, Pink, HotPink0, HotPink1,
        HotPink2, HotPink3, DeepPink0, DeepPink1, DeepPink2, DeepPink3,
        Yellow0, Yellow1, Yellow2, Yellow3, Golden0, Golden1,
        Golden2, Golden3, Crimson, Orange, WitheredYellow, CanaryYellow,
        Moccasin, DarkOrange, OrangeRed, Lycopene, IndianRed0, IndianRed1,
        IndianRed2, IndianRed3, Brown0, Brown1, Brown2, Brown3,
        FireBrick0, FireBrick1, FireBrick2, FireBrick3, FireBrick4, Maroon0,
        Maroon1, Maroon2, Maroon3, Salmon, CoralHertz, LightCoral,
        Coral, Plum, Violet, DarkViolet, BlueViolet, VioletRed0,
        VioletRed1, VioletRed2, VioletRed3, Orchid0, Orchid1, Orchid2,
        Orchid3, MediumOrchid0, MediumOrchid1, MediumOrchid2, MediumOrchid3, Magenta0,
        Magenta1, Magenta2, Magenta3, LightGreyBlue, ReddishBlue, SlateBlue0,
        SlateBlue1, SlateBlue2, SlateBlue3, RoyalBlue0, RoyalBlue1, RoyalBlue2,
        RoyalBlue3, CornflowerBlue, DodgerBlue0, DodgerBlue1, DodgerBlue2, DodgerBlue3,
        SkyBlue0, SkyBlue1, SkyBlue2, SkyBlue3, LightSkyBlue0, LightSkyBlue1,
        LightSkyBlue2, LightSkyBlue3, DeepSkyBlue0, DeepSkyBlue1, DeepSkyBlue2, DeepSkyBlue3,
        DarkCyan, Teal, Berlin, TurkishJade, LightSeaGreen, PaleTurquoise0,
        PaleTurquoise1, PaleTurquoise2, PaleTurquoise3, Turquoise0, Turquoise1, Turquoise2,
        Turquoise3, DarkTurquoise, Chartreuse0, Chartreuse1, Chartreuse2, Chartreuse3,
        PaleGreen, LawnGreen, LimeGreen, Honeydew, SpringGreen0, SpringGreen1,
        SpringGreen2, SpringGreen3, SpringGreenMedium, Aquamarine, AquamarineMedium, EmeraldGreen,
        ForestGreen, VividGreen,
    ];

    private static Color Opaque(uint rgb) => Color.FromBits((rgb << 8) | 255);
}
