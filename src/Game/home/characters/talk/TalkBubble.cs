namespace tarn.home;

/// <summary>The speech bubble above a character's head. The object's position is the tip of the tail.</summary>
public class TalkBubble : Component
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    private const float Tail = 0.27f;
    private const float TailMiddle = 0.155f;
    private const float Shade = 0.09f;

    /// <summary>How near the tail may come to the paper's edge.</summary>
    private const float TailRoom = 0.26f;

    private static readonly Vector2 Margin = new(0.44f, 0.32f);

    public SpriteRenderer? talk;
    public SceneObject? target;
    public string _path = "";
    public SceneObject? talkBg, contentBg, talkBtn, automaticTalk;
    public TextRenderer? txt;

    public void Init()
    {
        Show();
    }

    public void SetRes(string path, IResGCKey gcKey)
    {
        _path = path;
        if (talk is not null)
            talk.Sprite = Resources.GetRes<Sprite>(path, gcKey);
        Owner.SetActive(true);
        Show(talk?.Owner, talkBg);
    }

    public void SetText(string content)
    {
        Write(txt, contentBg, content);
        Show(txt?.Owner, contentBg);
    }

    /// <summary>Shows only the part that can be touched.</summary>
    public void ShowButton()
    {
        Owner.SetActive(true);
        Show(talkBtn);
    }

    public void UnActive()
    {
        Owner.SetActive(false);
        automaticTalk?.SetActive(false);
    }

    public void EnableAutomaticTalk(string content)
    {
        if (automaticTalk is null)
            return;
        Show(automaticTalk);
        Write(automaticTalk.Find("Txt_content")?.Get<TextRenderer>(), automaticTalk.Find("Img_BG"), content);
    }

    /// <summary>Shifts the paper into the range between two world x coordinates, by a part of the distance. Its tail stays where it is.</summary>
    internal void KeepWithin(float left, float right, float part)
    {
        Shift(txt?.Owner, contentBg, left, right, part);
        Shift(automaticTalk?.Find("Txt_content"), automaticTalk?.Find("Img_BG"), left, right, part);
    }

    private void Shift(SceneObject? text, SceneObject? back, float left, float right, float part)
    {
        if (text is null || back is not { Active: true } || back.Get<SpriteRenderer>() is not { } paper)
            return;
        var (scale, here) = (Owner.LocalScale.x, Owner.Position.x);
        var half = paper.Size.x / 2;
        // The tail must stay attached to the paper.
        var most = MathF.Max(0, half - TailRoom);
        var offset = Math.Clamp(MathF.Max((left - here) / scale + half, MathF.Min(0, (right - here) / scale - half)), -most, most);
        offset = text.LocalPosition.x + (offset - text.LocalPosition.x) * part;
        text.LocalPosition = text.LocalPosition with { x = offset };
        back.LocalPosition = back.LocalPosition with { x = offset };
        if (back.Child(0) is { } tail)
            tail.LocalPosition = tail.LocalPosition with { x = -offset };
    }

    private void Show(params SceneObject?[] shown)
    {
        foreach (var part in (SceneObject?[])[talk?.Owner, talkBg, txt?.Owner, contentBg, talkBtn, automaticTalk])
            part?.SetActive(shown.Contains(part));
    }

    // The paper grows with the text, and upwards.
    private static void Write(TextRenderer? text, SceneObject? back, string content)
    {
        if (text is null)
            return;
        text.Text = content;
        var size = text.Layout.Size / Renderer.PixelsPerUnit + Margin;
        text.Owner.LocalPosition = new(0, Tail + size.y / 2, 0);
        if (back?.Get<SpriteRenderer>() is not { } paper)
            return;
        var middle = Tail + (size.y - Shade) / 2;
        paper.Size = size + new Vector2(0, Shade);
        back.LocalPosition = new(0, middle, 0);
        if (back.Child(0) is { } tail)
            tail.LocalPosition = new(0, TailMiddle - middle, 0);
    }
}
