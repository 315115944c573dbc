/// <summary>A piece of music in the handbook, with what unlocks it.</summary>
public class BookMusicCA : CABase
{
    public string name = "";
    public string condition = "";
    public double time;
    public string resUrl = "";

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddRes(resUrl);
}
