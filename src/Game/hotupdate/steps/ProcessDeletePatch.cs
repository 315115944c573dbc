/// <summary>A placeholder in the order of steps; nothing is deleted here any more.</summary>
public class ProcessDeletePatch : HotfixProcessBase
{
    public override void Excute()
    {
        base.Excute();
        isShowPercentBar = false;
        name = Text(UpdateText.WritingVersion);
        ChangeState(true);
    }
}
