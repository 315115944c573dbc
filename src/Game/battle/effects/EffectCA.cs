/// <summary>The record of an effect.</summary>
public class EffectCA : CABase
{
    public bool isNeedRotate;
    public bool isCantPauseByEffectPause;
    public bool isLoop;
    /// <summary>
    /// Matters only together with isLoop; the editor's label gives -1 as endless.
    /// </summary>
    public int loopFrame;
    public bool isCountStateY;
    public bool isSortOrder;
    public bool isBindAction;
    public bool isFollow;
    public bool isFollowByFootPoint;
    public double offsetX;
    public double offsetY;
    public double randomOffsetX;
    public double randomOffsetY;
    /// <summary>
    /// A factor, so it starts at 1, which changes nothing; offsets and random ranges start at 0 for
    /// the same reason.
    /// </summary>
    public double scaleX = 1;
    public double scaleY = 1;
    public double randomScaleX;
    public double randomScaleY;
    public string sortOrder = "";
    public double startRotation;
    public double randomRotation;
    public bool isUI;
    public bool isCardTotalEffect;
    public bool centred;
    public bool isCustomOrder;
    /// <summary>
    /// Belongs to isCustomOrder, whereas sortOrder names a fixed layer and belongs to isSortOrder.
    /// </summary>
    public int customSortOrder;
}
