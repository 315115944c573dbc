/*
 * Opens one panel in which a brush draws on a pad and, when its linked button is clicked, a Lua
 * function changes the title and shows the stamp. The markup and the script meet only through
 * object names under the panel name Sign.
 */
namespace Stages;

/// <summary>A pad for the conductor's signature: one line with the pointer held down, and the stamp comes by itself.</summary>
public sealed class SignStage : PanelStage
{
    /// <summary>
    /// The brush's links are paths that start from Pad: one step up reaches Btn_Done, two reach
    /// Drawing.
    /// </summary>
    private const string Parts = """
        <Object name="Group_Paper" rect="center 900 560">
          <UIGroup />
          <Image sprite="ui/panel_paper" kind="Sliced" />
          <Object name="Txt_Title" rect="stretch top 40 40 40 40"><Label text="Sign here" size="33" isBold="true" align="Middle" color="#2b2440" /><UITxt /></Object>
          <Object name="Pad" rect="center 760 320">
            <HitArea />
            <UIBrush btn_link="../Btn_Done" line="Line" cam="Camera" render="../../Drawing" color="#2b2440" lineSize="7" curve="0 3, 0.15 8, 0.8 7, 1 2" />
            <Object name="Line"><LineRenderer /></Object>
            <Object name="Camera"><Camera /></Object>
          </Object>
          <Object name="Btn_Done"><ButtonExtension /><UIBtn /></Object>
          <Object name="Img_Stamp" rect="right bottom 70 60 120 120" active="false"><Image sprite="icons/check" catchesPointer="false" /><UIImg resPath="icons/check" /></Object>
        </Object>
        <Object name="Drawing" rect="fill"><RawImage catchesPointer="false" /></Object>
        """;

    /// <summary>
    /// The function's name spells out the panel, the path to the button and the event, so a rename
    /// in the markup must be repeated here.
    /// </summary>
    private const string Script = """
        function Functions.Sign_Group_Paper_Btn_Done_Click()
          View.Group_Paper.Txt_Title:SetText("Thank you, conductor")
          View.Group_Paper.Img_Stamp:SetActive(true)
        end
        """;

    protected override void OnCreated()
    {
        base.OnCreated();
        Board.Open("Sign", Place + Parts, Script);
    }
}
