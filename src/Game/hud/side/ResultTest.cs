/// <summary>A plain view of a battle's result. It is loaded but stays hidden: the player sees the result panel of the scripts.</summary>
public class ResultTest : Component
{
    private Image _lose = null!;
    private Button _next = null!;
    private Image _nextImage = null!;
    private VideoPlayer? _win;
    private bool _isReady;

    public void ShowResult(bool isWin)
    {
        Partner.ManagerOrNone<BattleUIManager>()?.battleUI?.SetActive(false);
        SetActive(true);
        if (isWin && _win is not null)
        {
            _win.Owner.SetActive(true);
            _win.Play();
        }
        _lose.Owner.SetActive(!isWin);
        Tweens.Color(_nextImage, Color.White, isWin ? 2 : 1).SetEase(isWin ? Ease.InOutBack : Ease.InElastic).OnComplete(Ready);
    }

    public void NextClick()
    {
        if (_isReady)
            CBus.Instance.ChangeScene("Main");
    }

    public void SetActive(bool isActive) => Owner.SetActive(isActive);

    protected override void OnCreated()
    {
        _lose = Owner.Part<Image>("Lose");
        _next = Owner.Part<Button>("Next");
        _nextImage = Owner.Part<Image>("Next");
        _win = Owner.Find("Win")?.Get<VideoPlayer>();
        _nextImage.Color = Color.Black;
        _next.Clicked += NextClick;
        foreach (var part in (SceneObject?[])[_lose.Owner, _next.Owner, _win?.Owner])
            part?.SetActive(false);
    }

    private void Ready()
    {
        _isReady = true;
        _next.Owner.SetActive(true);
    }
}
