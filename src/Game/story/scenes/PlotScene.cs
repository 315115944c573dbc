/// <summary>Shows writers one paragraph, step by step, as plain text. The script variable "PlotId" selects it.</summary>
public class PlotScene : SceneBase
{
    public const string SceneName = "Plot";

    private static FactoryBase Plots => Partner.Factory<PlotFactory>();

    private ParagraphCA? _ca;

    private int _index;
    private int _plotIndex;
    private bool _isNext;

    public Label? _text;

    /// <summary>Shows the next step.</summary>
    public Button? next { get; set; }

    /// <summary>Shows a paragraph, also in place of another one.</summary>
    public static void Show(int id)
    {
        CBus.Instance.luaEnv!.Set("PlotId", id);
        if (World.FindFirst<PlotScene>() is { } scene)
            scene.Begin();
        else
            CBus.Instance.ChangeScene(SceneName);
    }

    public override void SceneAwake()
    {
        base.SceneAwake();
        sceneName = SceneName;
    }

    public override void StartScene()
    {
        base.StartScene();
        if (next is not null)
            next.Clicked += ClickNext;
        Begin();
    }

    private void Begin()
    {
        (_ca, _index, _plotIndex, _isNext) = (null, -1, -1, true);
        _text?.Text = "";
        var id = CBus.Instance.luaEnv?.Get<int>("PlotId") ?? 0;
        if (id < 1 || Partner.Factory<ParagraphFactory>().Produce(id) is not Paragraph paragraph)
            return;
        _ca = (ParagraphCA)paragraph.ca;
        paragraph.OnApply(this, null, null, null, null);
    }

    public void ClickNext()
    {
        _plotIndex = _isNext ? 0 : _plotIndex + 1;
        if (_isNext)
            _index++;
        if (_ca is null || _index >= _ca.plotList.Count)
            GameLoop.Quit();
        else if (_text is not null)
            _text.Text = Preview(Plots.GetCA(_ca.plotList[_index].plotID.id, false)!);
    }

    private string Preview(CABase plot)
    {
        _isNext = true;
        if (plot is PlotChangeRoleImgCA { unitID.id: > 0 } portrait)
            return $"{portrait.unitID.GetCA()!.idCN}:{plot.idCN}";
        if (plot is not PlotTextCA text)
            return plot.idCN;
        _isNext = _plotIndex >= text.contextList.Count;
        return _isNext ? "对话结束" : $"{text.contextList[_plotIndex].speakerName}:{text.contextList[_plotIndex].content}";
    }
}
