/// <summary>The record of a film.</summary>
public class BuffSkillVideoCA : BuffSustainCA
{
    public string videoPath = "";

    /// <summary>By rising frames.</summary>
    public List<BuffSkillVideoFVO> buffList = [];

    public string loopVideoPath = "";
    public int fadeInFrame;
    public int fadeOutFrame;
}
