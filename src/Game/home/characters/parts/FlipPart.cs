namespace tarn.home;

/// <summary>The direction in which a character faces.</summary>
public class FlipPart : CharacterPart
{
    public bool faceToRight = true;

    public override enPart type => enPart.flip;

    public void SetFlip(bool isRight)
    {
        if (isRight == faceToRight || master.animePart?.model is not { } model)
            return;
        faceToRight = isRight;
        var size = MathF.Abs(model.LocalScale.x);
        model.LocalScale = model.LocalScale with { x = isRight ? size : -size };
    }

    public void SetDir(int direction) => SetFlip(direction > 0);

    public void FlipBack() => SetFlip(!faceToRight);
}
