/// <summary>Enumerations that the framework and the scenes share.</summary>
public static class Enum_System
{
    public enum SceneName
    {
        Default, Entrance, Login, Main, BattleMain, Home, Advanture,
    }

    /// <summary>
    /// The numbers are written out and leave gaps. A member without one takes the previous number
    /// plus one: 16 after Long, 92 after SysLine.
    /// </summary>
    public enum PropertyType
    {
        Int = 0,
        Double = 1,
        SafeNumber = 2,
        Bool = 3,
        String = 4,
        Enum = 5,
        Factory = 6,
        Array = 7,
        Tree = 8,
        Png = 9,
        Rect = 10,
        Text = 11,
        StringT = 12,
        TextT = 13,
        Path = 14,
        Long = 15,
        SysButton = 90,
        SysLine = 91,
        Array_Item_VO = 99,
    }

    /// <summary>
    /// The numbers aren't continuous: UI is 5 and Background 11, so a loop from 0 to 18 meets
    /// values without a name.
    /// </summary>
    public enum Layer
    {
        Default = 0,
        UI = 5,
        Background = 11,
        Foreground = 12,
        Unit = 15,
        Effect = 16,
        AttackSign = 17,
        BattleInfo = 18,
    }

    public enum OperationType
    {
        None, Clear, Destroy,
    }

    public enum ChannelId
    {
        Dev, DevJapan, QuillonTest, QuillonFormal, EX,
    }

    public enum BattleMovieLayer
    {
        MovieLayerBack, MovieLayerFront, MovieLayerFrontWithMask,
    }
}
