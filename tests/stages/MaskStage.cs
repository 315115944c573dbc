/*
 * Lays a lit harbour over the same harbour in the dark and shows the lit one through a soft mask
 * that wanders about. OnCreated opens the panel, and the script starts the masking and moves the
 * mask on each update.
 */
namespace Stages;

/// <summary>A lamp's light that wanders over the harbour: pictures that fade towards the sides of a soft mask.</summary>
public sealed class MaskStage : PanelStage
{
    /// <summary>
    /// Lit comes after Hush and covers it; the mask's list names only "../Lit", so the dark
    /// pictures stay whole.
    /// </summary>
    private const string Parts = """
        <Object name="Hush" rect="center 1920 1080">
          <Backdrop />
          <Object name="Far" rect="fill"><Image sprite="scene/harbour_hush_far" /></Object>
          <Object name="Middle" rect="fill"><Image sprite="scene/harbour_hush_middle" /></Object>
        </Object>
        <Object name="Lit" rect="center 1920 1080">
          <Backdrop />
          <Object name="Far" rect="fill"><Image sprite="scene/harbour_lit_far" /></Object>
          <Object name="Middle" rect="fill"><Image sprite="scene/harbour_lit_middle" /></Object>
        </Object>
        <Object name="SoftMask_Light" rect="center 1000 1000"><UISoftMask materialPath="UI/Common/LampMask" dynamicMaskableList="../Lit" /></Object>
        """;

    /// <summary>
    /// The mask swings 500 to each side and 160 up and down; the factor of 1.7 keeps the two swings
    /// out of step, so its path is not a plain line.
    /// </summary>
    private const string Script = """
        local time = 0
        function Behaviour.start() View.SoftMask_Light:MaskAllManaged() end
        function Behaviour.update()
          time = time + 1 / 60
          View.SoftMask_Light:SetAnchoredPosition(CS.Engine.Vector2(math.sin(time) * 500, math.sin(time * 1.7) * 160))
        end
        """;

    protected override void OnCreated()
    {
        base.OnCreated();
        Board.Open("Mask", Parts, Script).LoadDefaultRes();
    }
}
