namespace tarn.home;

/// <summary>Keeps an expression on a character's face for a while.</summary>
public class FacePart : CharacterPart
{
    private const float None = -99;
    private const string FaceSlot = "face";

    public float curTime = None;

    public override enPart type => enPart.face;

    private Skeleton? Figure => master.animePart?.Renderer?.Skeleton;

    public void ChangeFace(string name, float time)
    {
        curTime = time;
        Figure?.HoldPart(FaceSlot, name);
    }

    public void ResetFace()
    {
        curTime = None;
        Figure?.ReleasePart(FaceSlot);
    }

    public override void OnUpdate()
    {
        if (curTime == None)
            return;
        curTime -= Clock.Delta;
        if (curTime < 0)
            ResetFace();
    }
}
